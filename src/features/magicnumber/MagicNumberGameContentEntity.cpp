#include "features/magicnumber/MagicNumberGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/magicnumber/BlackJackMagicNumberRewardsScenario.hpp"
#include "features/magicnumber/MagicNumberButtonAnimationMonoComponent.hpp"
#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "features/magicnumber/MagicNumberEventPanelPresenter.hpp"
#include "features/magicnumber/MagicNumberFlight.hpp"
#include "features/magicnumber/MagicNumberGift.hpp"
#include "features/magicnumber/MagicNumberIconView.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::MagicNumber {

using namespace engine;
using Boot::GameModeStateMachine;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

void MagicNumberGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<MagicNumberNakamaSaveLoadService>();
    container.Bind<MagicNumberSaveLoadService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<MagicNumberDataService>();
    container.Bind<MagicNumberRewardClaimService>();
}

Task<> MagicNumberGameContentEntity::LoadRecord() {
    return AddSave<MagicNumberNakamaSaveLoadService, MagicNumberSaveLoadService>();
}

Task<> MagicNumberGameContentEntity::ProcessInitializationLogic() {
    auto& record = Container().Get<MagicNumberSaveLoadService>();
    record.StartRun(GenerateId(ContentData()));
    auto& data = Container().Get<MagicNumberDataService>();
    data.Start(MagicNumber(), LocalWarmupEntity().MaxPoints());
    if (data.IsFinish()) {
        Deactivate(); // it was paid already
        co_return;
    }
    record.Save();
    Container().Get<MagicNumberRewardClaimService>().Build(LocalWarmupEntity().RewardData());
    BringTo(Boot::GlobalState::LoadBlackJackState, [&data](GameModeStateMachine& table) {
        return table.Resolve<BlackJack::ScoreCounter>()->Balance().OnValueChanged(
            [&data](const int& score) { data.UpdateScore(score); });
    });
    const auto scenario = Container().Create<BlackJackMagicNumberRewardsScenario>();
    AddScenario(Scenarios::PreRewardsScenario, scenario);
    AddScenario(Scenarios::PostRewardsScenario, scenario);
    AddButton(PanelName::MagicNumberEventPanel, TemplateHandle("magicnumber/MagicNumberButton"));
}

void AddMagicNumber() {
    Balance::BalanceTables::AddAll<MagicNumberDefinitionContainer, MagicNumberRulesContainer,
                                   MagicNumberRewardContainer, MagicNumberMaxPointNetworkContainer>();
    GlobalEvents::GameContentKinds::Add<MagicNumberGameContentEntity>(GlobalEvents::ContentType::MagicNumber);
    ComponentTypes::Add<MagicNumberButtonAnimationMonoComponent, MagicNumberFlight, MagicNumberGift,
                        MagicNumberIconView, MagicNumberProgressBarView>();
    Ui::PanelPresenterTypes::Add<MagicNumberEventPanelPresenter>(PanelName::MagicNumberEventPanel);
}

}
