#pragma once

#include "features/progression/IKingdomAdvancementSaveLoadService.hpp"
#include "features/progression/advancement/KingdomAdvancementPanel.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Progression {

class KingdomAdvancementPanelPresenter final : public Ui::PanelPresenter<KingdomAdvancementPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void ShowProgress();
    // The complete features first.
    void SpawnCards();
    void SpawnCard(KingdomAdvancementCardType type);
    // Once, by itself; later the player finds it behind its button.
    void ShowTutorial();

    engine::Config<KingdomAdvancementConfiguration> _configuration;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
    engine::Inject<IKingdomAdvancementSaveLoadService> _saveLoadService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
