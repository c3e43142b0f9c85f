#pragma once

#include "engine/config/Config.hpp"
#include "rewards/lostwallet/LostWalletConfig.hpp"
#include "rewards/lostwallet/LostWalletPanel.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Rewards {

// Tells the player what his unspent currency has become.
class LostWalletPanelPresenter final : public Ui::PanelPresenter<LostWalletPanel> {
public:
    // Before the panel opens.
    void Construct(SharedReward rewardBase, Features::GlobalEvents::ContentType contentType,
                   std::int64_t balanceValue);
    using PanelPresenter::Construct;
    engine::Task<> Initialize() override;

private:
    SharedReward _reward;
    Features::GlobalEvents::ContentType _contentType{};
    std::int64_t _balanceValue = 0;
    engine::Config<LostWalletConfig> _config;
};

}
