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
    // Before the panel opens.
    void Construct(SharedReward rewardBase, Features::GlobalEvents::ContentType contentType,
                   std::int64_t balanceValue);
    using PanelPresenter::Construct;
    engine::Task<> Initialize() override;
    // Stays until the window with the coins covers it.
    engine::Task<> Play(engine::CancellationToken token) override;
    bool IsCollected() const { return _isCollected; }

private:
    SharedReward _reward;
    Features::GlobalEvents::ContentType _contentType{};
    std::int64_t _balanceValue = 0;
    bool _isCollected = false;
    engine::Config<LostWalletConfig> _config;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
