#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "features/plinko/board/PlinkoTypeMonoComponent.hpp"
#include "logging/Log.hpp"

namespace Features::Plinko {

using namespace engine;

namespace {

// The ball flies so far before the board.
constexpr float ballDepth = -5;
// Of the frame, while all buckets hold double.
constexpr float bonusLight = 0.6f;
// So long nobody sees the board when it opens.
constexpr double secondsOfCover = 0.3;
constexpr int longestFall = int(60 / PhysicsWorld::StepSeconds);

}

void PlinkoSceneGameComponentsProvider::PlaceElements() {
    int boosts = 0;
    for (const auto* marker : _board->Holder().GetAllInChildren<PlinkoTypeMonoComponent>()) {
        const SceneObject* element = _factory->Create(marker->Holder(), marker->PlinkoActorType);
        if (!element)
            continue;
        if (auto* target = element->Get<PlinkoTargetViewMonoComponent>())
            _targets.emplace_back(*target);
        if (auto* bucket = element->Get<PlinkoBucketRewardMonoComponent>())
            _buckets.emplace_back(*bucket);
        if (auto* boost = element->Get<PlinkoBoostBonusMonoComponent>())
            boost->Initialize(boosts++);
        if (auto* bonus = element->Get<PlinkoElevatorBonusMonoComponent>())
            _bonus = *bonus;
    }
    RankBuckets();
}

void PlinkoSceneGameComponentsProvider::RankBuckets() {
    const PlinkoTicketsContainer& table = *_dataService->Tables().Tickets;
    if (table.Rows().size() < _buckets.size())
        Log::Plinko::Error("{} is too short for the board, its last row counts for the other buckets",
                           PlinkoTicketsContainer::TableName);
    std::vector<int> tickets;
    for (int bucket = 0; bucket < std::ssize(_buckets); ++bucket)
        tickets.push_back(table.Of(bucket));
    const auto best = std::ranges::max_element(tickets);
    const int least = std::ranges::min(tickets);
    for (auto each = tickets.begin(); each != tickets.end(); ++each) {
        const auto index = each - tickets.begin();
        const auto rank = each == best    ? PlinkoBucketRank::Best
                          : *each > least ? PlinkoBucketRank::Better
                                          : PlinkoBucketRank::Usual;
        _buckets[std::size_t(index)]->Initialize(int(index), rank);
    }
}

void PlinkoSceneGameComponentsProvider::OnStarted() {
    _bonusLights = _round->BucketsChanged.Subscribe([this] {
        Tweens::KillOf(*_boardLights);
        FadeTo(*_boardLights, _round->IsElevatorRunning() ? bonusLight : 0, 0.12);
    });
}

void PlinkoSceneGameComponentsProvider::OnUpdate() {
    if (!_fit.Apply(*_view, *_cameraService->MainCamera()))
        return;
    // On a tall screen it leaves some of the room below.
    const float room = _fit.Room().y - Canvas::ReferenceSize.y * SpriteRenderer::UnitSize;
    _view->SetLocalPosition({0, -room * _fit.Scale() * 0.3f, _view->LocalPosition().z});
}

SceneObject& PlinkoSceneGameComponentsProvider::PlaceBall(int target) {
    SceneObject& ball = *_factory->Create(_board->Holder(), PlinkoActorType::Ball);
    ball.GetTransform().SetLocalPosition(PlaceOnBoard(_targets.at(std::size_t(target))->GetTransform()) +
                                         Vector3(0, 0, ballDepth));
    return ball;
}

Vector3 PlinkoSceneGameComponentsProvider::PlaceOnBoard(const Transform& element) const {
    return _board->GetTransform().ToLocal().Point(element.Position());
}

PlinkoBallCollisionDetector& PlinkoSceneGameComponentsProvider::CreateBall(int target) {
    _ball = PlaceBall(target).Get<PlinkoBallCollisionDetector>();
    _ball->Launch();
    return *_ball;
}

float PlinkoSceneGameComponentsProvider::FinishFall(const PlinkoBallMotion& ball) {
    int steps = 0;
    while (ball.IsFalling() && steps < longestFall) {
        _board->Step();
        ++steps;
    }
    return float(steps * PhysicsWorld::StepSeconds);
}

void PlinkoSceneGameComponentsProvider::ShowTickets(int count, const Transform& place) {
    constexpr Vector3 above{0, 0.9f, -6};
    constexpr float rise = 0.5f;
    auto& text = _ticketsTemplate.Instantiate<WorldText>(_board->Holder());
    text.SetText(std::to_string(count));
    Transform& root = text.GetTransform();
    root.SetLocalPosition(PlaceOnBoard(place) + above);
    MoveLocalYTo(root, root.LocalPosition().y + rise, 0.7).OnComplete([&text] { text.Holder().Destroy(); });
    FadeTo(text, 0, 0.5).SetDelay(0.2);
    FadeTo(*text.GetInChildren<SpriteRenderer>(), 0, 0.5).SetDelay(0.2);
}

Task<> PlinkoSceneGameComponentsProvider::PlayPlinkoOpen(CancellationToken token) {
    constexpr float rise = 0.6f;
    const float rest = _body->LocalPosition().y;
    PopPinsIn();
    const Tween rising =
        MoveLocalYTo(*_body, rest, 0.7).SetFrom(rest - rise).SetDelay(secondsOfCover).SetEase(Ease::OutBack);
    co_await Pause(secondsOfCover, token);
    FlashLights(2);
    for (const auto& target : _targets)
        target->PlaySign();
    co_await rising.Wait(token);
}

// All of them stand when the board does, since the ball hits them as large as they are then.
void PlinkoSceneGameComponentsProvider::PopPinsIn() {
    constexpr float highest = 3.2f, secondsAUnit = 0.07f;
    for (const auto* marker : _board->Holder().GetAllInChildren<PlinkoTypeMonoComponent>())
        if (marker->PlinkoActorType == PlinkoActorType::Point)
            ScaleTo(marker->GetTransform(), 1, 0.2)
                .SetFrom({})
                .SetDelay(secondsOfCover +
                          double((highest - marker->GetTransform().LocalPosition().y) * secondsAUnit))
                .SetEase(Ease::OutBack);
}

Task<> PlinkoSceneGameComponentsProvider::PlayWinCelebrationEffects(CancellationToken token) {
    for (auto* particles : _celebration->GetAllInChildren<ParticleSystem>())
        particles->Play();
    for (const auto& target : _targets)
        target->PlaySign();
    for (const auto& bucket : _buckets)
        bucket->PlayCelebrationEffect();
    FlashLights(3);
    co_await PunchScale(*_body, {0.02f, 0.02f, 0}, 1.1, 6).Wait(token);
}

void PlinkoSceneGameComponentsProvider::FlashLights(int times) {
    Tweens::KillOf(*_boardLights);
    FadeTo(*_boardLights, 1, 0.18).SetFrom(0).SetLoops(2 * times, Loop::Yoyo);
}

}
