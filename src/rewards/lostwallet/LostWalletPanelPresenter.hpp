#pragma once

#include "engine/config/Config.hpp"
#include "rewards/lostwallet/LostWalletConfig.hpp"
#include "rewards/lostwallet/LostWalletPanel.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Rewards {

// Tells the player what his unspent currency has become.
class LostWalletPanelPresenter final : public Ui::PanelPresenter<LostWalletPanel>,
                                       public Ui::ICustomScenario {
public:
    // Before the panel opens. The coins are shown when the player has closed it.
    void Construct(SharedReward rewardBase, Features::GlobalEvents::ContentType contentType,
                   std::int64_t balanceValue, std::function<engine::Task<>()> showCoins);
    using PanelPresenter::Construct;
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    SharedReward _reward;
    Features::GlobalEvents::ContentType _contentType{};
    std::int64_t _balanceValue = 0;
    std::function<engine::Task<>()> _showCoins;
    engine::Config<LostWalletConfig> _config;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
