#include "features/player/PlayerProfileRewardProgressViewMonoComponent.hpp"

#include "features/player/PlayerLevelProgress.hpp"

namespace Features::Player {

void PlayerProfileRewardProgressViewMonoComponent::OnEnabled() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
    const std::int64_t crowns = _countBuildingsService->Crowns();
    _fillBarHorizontal.SetBarSizeFromNormalized(PlayerLevelProgress(*_runtimeDataService, crowns), 0);
    _levelText->SetText(std::to_string(crowns));
}

}
