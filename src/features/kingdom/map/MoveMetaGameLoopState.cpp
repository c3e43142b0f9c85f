#include "features/kingdom/map/MoveMetaGameLoopState.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

namespace {

constexpr double sailSeconds = 0.75, cameraSeconds = 1.7;

}

Task<> MoveMetaGameLoopState::Enter(CancellationToken token) {
    Travel(std::move(token));
    return {};
}

Task<> MoveMetaGameLoopState::Travel(CancellationToken token) {
    // Also when the window changes its shape on the way.
    Subscription fit =
        FrameLoop::Current().Every(FramePoint::Update, [this] { _cameraService->SetCameraSizeForMap(); });
    co_await Pause(0.5, token);
    Sail(token);
    co_await Pause(0.11, token);
    MoveCameraToNextBiome();
    co_await Pause(0.9, token);
    co_await Map().GetBiome(CurrentKingdom()).Open(token);
    co_await Pause(0.5, token);
    fit.End();
    co_await LeaveForTable();
}

void MoveMetaGameLoopState::Sail(CancellationToken token) {
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaMoveInMap,
                              SoundType::Sound);
    Transform& marker = *Scene().PlayerMarker;
    Map().PathFrom(CurrentKingdom() - 1)->Travel(&marker, sailSeconds, std::move(token));
    Sequence lean;
    lean.Append(RotateLocalTo(marker, {0, 0, -7}, sailSeconds / 3).SetEase(Ease::OutSine))
        .AppendInterval(sailSeconds / 3)
        .Append(RotateLocalTo(marker, {0, 0, 0}, sailSeconds).SetEase(Ease::OutBack));
}

void MoveMetaGameLoopState::MoveCameraToNextBiome() {
    Camera& camera = *_cameraService->MainCamera();
    const float height = Map().HeightToSee(CurrentKingdom(), camera);
    MoveLocalYTo(camera.GetTransform(), height, cameraSeconds).SetEase(Ease::InOutCubic);
}

}
