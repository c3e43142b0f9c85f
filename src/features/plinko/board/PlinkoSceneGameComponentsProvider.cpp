#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Plinko {

using namespace engine;

namespace {

// The ball flies so far before the board.
constexpr float ballDepth = -5;
// Of the frame, while all buckets hold double.
constexpr float bonusLight = 0.6f;
constexpr int longestFall = int(60 / PhysicsWorld::StepSeconds);

}

void PlinkoSceneGameComponentsProvider::OnStarted() {
    MarkBestBucket();
    _bonusLights = _round->BucketsChanged.Subscribe([this] {
        Tweens::KillOf(*_boardLights);
        FadeTo(*_boardLights, _round->IsElevatorRunning() ? bonusLight : 0, 0.12);
    });
}

void PlinkoSceneGameComponentsProvider::MarkBestBucket() {
    const auto& rows = _dataService->Tables().Tickets->Rows();
    const auto best = std::ranges::max_element(rows, {}, &PlinkoTicketsData::AmountTickets) - rows.begin();
    for (std::size_t bucket = 0; bucket < _buckets.size(); ++bucket)
        _buckets[bucket]->ActivateMaxRewardLight(std::ptrdiff_t(bucket) == best);
}

void PlinkoSceneGameComponentsProvider::OnUpdate() {
    const auto& camera = _cameraService->MainCamera();
    if (camera->ScreenSize() == _fittedFor)
        return;
    _fittedFor = camera->ScreenSize();
    constexpr Vector2 size = Canvas::ReferenceSize * SpriteRenderer::UnitSize;
    const Vector2 visible = camera->VisibleSize(1);
    const float scale = std::min(visible.x / size.x, visible.y / size.y);
    _view->SetLocalScale({scale, scale, 1});
    // On a tall screen it leaves some of the room below.
    const float room = visible.y - size.y * scale;
    _view->SetLocalPosition({0, -room * 0.3f, _view->LocalPosition().z});
}

SceneObject& PlinkoSceneGameComponentsProvider::PlaceBall(int target) {
    SceneObject& ball = _ballTemplate.Instantiate(_board->Holder());
    const Vector2 place = _targets.at(std::size_t(target))->GetTransform().LocalPosition().XY();
    ball.GetTransform().SetLocalPosition(Vector3(place, ballDepth));
    return ball;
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
    root.SetLocalPosition(place.LocalPosition() + above);
    MoveLocalYTo(root, root.LocalPosition().y + rise, 0.7).OnComplete([&text] { text.Holder().Destroy(); });
    FadeTo(text, 0, 0.5).SetDelay(0.2);
    FadeTo(*text.GetInChildren<SpriteRenderer>(), 0, 0.5).SetDelay(0.2);
}

Task<> PlinkoSceneGameComponentsProvider::PlayPlinkoOpen(CancellationToken token) {
    constexpr float rise = 0.6f;
    const float rest = _body->LocalPosition().y;
    FlashLights(2);
    for (const auto& target : _targets)
        target->PlaySign();
    co_await MoveLocalYTo(*_body, rest, 0.7).SetFrom(rest - rise).SetEase(Ease::OutBack).Wait(token);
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
