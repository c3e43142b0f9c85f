/*
 * Keeps a crown label and a level bar in step with a count of its own. UpdateView takes the count
 * from the service and sets both without a transition, while Add raises it by arriving crowns and
 * lets the bar move.
 */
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
    // The flights are optional; where they exist, their level effect is told about this counter.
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

float CrownsCounterMonoComponent::ShareOfLevel() const {
    const auto* levels = _playerStatisticRuntimeDataService.Find();
    const float share = levels ? Features::Player::PlayerLevelProgress(*levels, _crowns) : 0;
    // A share of 0.05 is drawn as 0.16 and 0.5 stays as it is, but zero, also when there are no
    // statistics, leaves the bar empty.
    return share > 0 ? std::max(share, smallestShare) : 0;
}

void CrownsCounterMonoComponent::UpdateProgressForce() {
    _fillBarHorizontal.SetBarSizeFromNormalized(ShareOfLevel(), 0);
}

Task<> CrownsCounterMonoComponent::UpdateProgress() {
    return _fillBarHorizontal.SetBarSizeFromNormalized(ShareOfLevel(), barSeconds);
}

// With 10 shown and 12 in the service, adding 3 gives 12.
void CrownsCounterMonoComponent::Add(int count) {
    // Some may have landed unseen, and count already.
    _crowns = std::min(_crowns + count, _countBuildingsService->Crowns().Value());
    // The reached level is only raised here, never lowered.
    if (auto* levels = _playerStatisticRuntimeDataService.Find(); levels && levels->ReachedLevel() < _crowns)
        levels->SetReachedLevel(_crowns);
    OnLevelChanged();
    UpdateProgress();
}

}
