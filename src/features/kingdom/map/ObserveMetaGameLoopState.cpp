#include "features/kingdom/map/ObserveMetaGameLoopState.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

Task<> ObserveMetaGameLoopState::Enter(CancellationToken token) {
    co_await ShowMap(CurrentKingdom(), token);
    Map()
        .GetBiome(CurrentKingdom())
        .ShowProgress(_upgradeStorage->CurrentUpgradesCount().Value(), _upgradeStorage->GetUpgradesCount());
    co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::ObserveMetaGamePanel);
    _panel = _panelService->GetOpenedPanel<ObserveMetaGamePanel>();
    _targetHeight = HeightOfActiveBiome();
    SetCameraHeight(_targetHeight);
    _subscriptions += _panel->Dragged.Subscribe([this](float pixels) { Drag(pixels); });
    _subscriptions += FrameLoop::Current().Every(FramePoint::Update, [this] { Follow(); });
    _subscriptions += _panel->PlayerIcon->Clicked.Subscribe([this] {
        _targetHeight = HeightOfActiveBiome();
        Map().GetBiome(CurrentKingdom()).Pump();
    });
    _subscriptions += _panel->ReturnButton->Clicked.Subscribe([this] {
        _subscriptions.Clear();
        LeaveForTable();
    });
}

Task<> ObserveMetaGameLoopState::Exit(CancellationToken) {
    _subscriptions.Clear();
    return {};
}

float ObserveMetaGameLoopState::HeightOfActiveBiome() const {
    const float toTheNext = Map().HeightOf(CurrentKingdom() + 1) - Map().HeightOf(CurrentKingdom());
    return Map().HeightToSee(CurrentKingdom(), *_cameraService->MainCamera(), toTheNext / 2);
}

void ObserveMetaGameLoopState::Drag(float pixels) {
    constexpr float speed = 1.5f; // a short move of the thumb shows a lot
    const Camera& camera = *_cameraService->MainCamera();
    const float unitsPerPixel = 2 * camera.OrthographicSize() / camera.ScreenSize().y;
    _targetHeight = Map().ClampHeight(_targetHeight + pixels * unitsPerPixel * speed, camera);
}

void ObserveMetaGameLoopState::Follow() {
    const Camera& camera = *_cameraService->MainCamera();
    const float before = camera.OrthographicSize();
    _cameraService->SetCameraSizeForMap();
    // In a window of another shape, the lower edge stays.
    _targetHeight = Map().ClampHeight(_targetHeight + camera.OrthographicSize() - before, camera);
    const float height = camera.GetTransform().Position().y;
    const float share = std::min(float(FrameLoop::Current().DeltaTime()) * 12, 1.f);
    SetCameraHeight(Mix(height, _targetHeight, share));
    ShowPlayerIcon();
}

void ObserveMetaGameLoopState::ShowPlayerIcon() {
    const Vector3 kingdom{0, Map().HeightOf(CurrentKingdom())};
    const float place = _cameraService->MainCamera()->WorldToViewport(kingdom).y;
    const bool isOutOfSight = place < 0.1f || place > 0.9f;
    const float step = float(FrameLoop::Current().DeltaTime()) / 0.25f;
    CanvasGroup& icon = *_panel->PlayerIconGroup;
    icon.Alpha = std::clamp(icon.Alpha + (isOutOfSight ? step : -step), 0.f, 1.f);
    icon.BlocksRaycasts = icon.Interactable = isOutOfSight;
}

}
