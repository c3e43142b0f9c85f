#include "features/kingdom/map/BuildingPathMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildingPathMonoComponent::Construct(bool isLeft) {
    for (const Vector2 point : _points) {
        auto& dot = _dot.Instantiate<SpriteRenderer>(Holder());
        dot.GetTransform().SetLocalPosition({isLeft ? -point.x : point.x, point.y});
        dot.SetAlpha(0);
        _dots.emplace_back(dot);
    }
}

void BuildingPathMonoComponent::ShowPath() {
    for (const auto& dot : _dots)
        dot->SetAlpha(1);
}

Task<> BuildingPathMonoComponent::Travel(Transform& traveller, double seconds, CancellationToken token) {
    EnablePoints(traveller, token);
    std::vector<Vector3> places;
    for (const auto& dot : _dots)
        places.push_back(dot->GetTransform().Position() + Vector3(0, 0, traveller.Position().z));
    co_await MoveAlong(traveller, std::move(places), seconds).SetEase(Ease::InOutSine).Wait(token);
}

Task<> BuildingPathMonoComponent::EnablePoints(Ref<Transform> traveller, CancellationToken token) {
    for (const auto& dot : std::vector(_dots)) {
        const float height = dot->GetTransform().Position().y;
        if (traveller->Position().y < height)
            co_await Until([traveller, height] { return !traveller || traveller->Position().y >= height; },
                           token);
        FadeTo(*dot, 1, 0.15).SetId("BuildingPathMonoComponent");
    }
}

}
