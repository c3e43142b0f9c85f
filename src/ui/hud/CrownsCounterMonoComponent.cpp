#include "ui/hud/CrownsCounterMonoComponent.hpp"

#include "features/player/PlayerLevelProgress.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

namespace {

constexpr float barSeconds = 0.15f;
constexpr float smallestShare = 0.16f; // less would be a crumb and no bar

}

void CrownsCounterMonoComponent::OnStarted() {
    _fillBarHorizontal = FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
    if (auto* flights = _flyingEffectsService.Find())
        flights->LevelEffect().SetCounter(this);
    UpdateView();
}

void CrownsCounterMonoComponent::UpdateView() {
    _crowns = _countBuildingsService->Crowns();
    Log::Gameplay::Info("Update Crows {}", _crowns);
    OnLevelChanged();
    UpdateProgressForce();
}

void CrownsCounterMonoComponent::OnLevelChanged() { _levelText->SetText(std::to_string(_crowns)); }

CrownsCounterMonoComponent::Progress CrownsCounterMonoComponent::GetProgress() const {
    const auto* levels = _playerStatisticRuntimeDataService.Find();
    if (!levels)
        return {};
    const auto share = Features::Player::PlayerLevelProgress(*levels, _crowns);
    return share ? Progress{*share > 0 ? std::max(*share, smallestShare) : 0, false} : Progress{};
}

void CrownsCounterMonoComponent::UpdateProgressForce() {
    const Progress progress = GetProgress();
    if (progress.IsLevelReached)
        _fillBarHorizontal.SetBarSize(0, barSeconds, 0);
    else
        _fillBarHorizontal.SetBarSizeFromNormalized(progress.Share, 0);
}

Task<> CrownsCounterMonoComponent::UpdateProgress() {
    const Progress progress = GetProgress();
    co_await _fillBarHorizontal.SetBarSizeFromNormalized(progress.Share, barSeconds);
    if (progress.IsLevelReached)
        _fillBarHorizontal.SetBarSize(0, barSeconds, 0);
}

void CrownsCounterMonoComponent::Add(int count) {
    // Some may have landed unseen, and count already.
    _crowns = std::min(_crowns + count, _countBuildingsService->Crowns().Value());
    if (auto* levels = _playerStatisticRuntimeDataService.Find(); levels && levels->ReachedLevel() < _crowns)
        levels->SetReachedLevel(_crowns);
    OnLevelChanged();
    UpdateProgress();
}

}
