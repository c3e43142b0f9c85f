#pragma once

#include "engine/drawing/Text.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Player {

// The player's crowns at the moment when it appears, and his way to the next level.
class PlayerProfileRewardProgressViewMonoComponent final : public engine::Component {
public:
    void OnEnabled() override;

private:
    engine::Ref<engine::Text> _levelText;
    engine::Ref<engine::Image> _fillBar;
    Ui::FillBarHorizontal _fillBarHorizontal;
    engine::Inject<Rewards::ICountBuildingsService> _countBuildingsService;
    engine::Inject<IPlayerStatisticRuntimeDataService> _runtimeDataService;

    BOOST_DESCRIBE_CLASS(PlayerProfileRewardProgressViewMonoComponent, (), (), (), (_levelText, _fillBar))
};

}
