#include "features/kingdom/map/MoveMetaGameLoopState.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"

#include <algorithm>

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
    _way = 0;
    LookAtWay();
    Subscription look = FrameLoop::Current().Every(FramePoint::Update, [this] { LookAtWay(); });
    co_await Pause(0.5, token);
    Sail(token);
    co_await Pause(0.11, token);
    Change<float>([this] { return _way; }, [this](const float& way) { _way = way; }, 1, cameraSeconds)
        .SetEase(Ease::InOutCubic)
        .LinkTo(Map().Holder());
    co_await Pause(0.9, token);
    co_await Map().GetBiome(CurrentKingdom()).Open(token);
    co_await Pause(0.5, token);
    look.End();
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

void MoveMetaGameLoopState::LookAtWay() {
    constexpr float aboveTheOld = 2, aboveTheNew = 5;
    constexpr float belowTheNew = 8.5f; // where the balloon comes to rest
    _cameraService->SetCameraSizeForMap();
    const Camera& camera = *_cameraService->MainCamera();
    const float above = std::clamp(camera.OrthographicSize() - belowTheNew, aboveTheOld, aboveTheNew);
    SetCameraHeight(Mix(Map().HeightToSee(CurrentKingdom() - 1, camera, aboveTheOld),
                        Map().HeightToSee(CurrentKingdom(), camera, above), _way));
}

}
