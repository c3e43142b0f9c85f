#include "features/kingdom/buildings/BuildMetaBuildingViewMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;

void BuildMetaBuildingViewMonoComponent::Construct(const BiomeBuildingData& data) {
    _data = data;
    const float height = data.Levels.at(0)->Size.y * SpriteRenderer::UnitSize;
    for (const auto& place : _anchors->Holder().Children())
        place->GetTransform().SetLocalPosition(place->GetTransform().LocalPosition() * height);
    Hide();
}

void BuildMetaBuildingViewMonoComponent::EnableView(int level) {
    if (level < 0)
        Hide();
    else
        Show(_data.Levels.at(std::min(level, int(_data.Levels.size()) - 1)));
}

bool BuildMetaBuildingViewMonoComponent::EnableBroke() {
    if (_data.Ruin)
        Show(_data.Ruin);
    return bool(_data.Ruin);
}

void BuildMetaBuildingViewMonoComponent::Show(SpriteHandle look) {
    _view->SetSprite(std::move(look));
    _view->SetColor(Color::White());
    _view->Holder().SetActive(true);
}

void BuildMetaBuildingViewMonoComponent::SetupBrokeBuildingMaterial() { _view->SetColor(_brokeColor); }

}
