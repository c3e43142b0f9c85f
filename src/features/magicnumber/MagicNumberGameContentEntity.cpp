#include "features/magicnumber/MagicNumberGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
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

// What the full bar has won waits in the give-out already, unless the game was closed over the last hand.
Task<> MagicNumberGameContentEntity::PayRest() {
    auto& record = Container().Get<MagicNumberSaveLoadService>();
    auto& data = Container().Get<MagicNumberDataService>();
    if (record.SaveData().MagicNumberSaveID != GenerateId(ContentData()) || !data.IsHit())
        return {};
    data.AddUnseenPoints();
    if (data.IsFull()) {
        BuildPrize();
        Container().Get<MagicNumberRewardClaimService>().Claim();
    }
    return record.Save();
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
    BuildPrize();
    Keep(_biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { BuildPrize(); }));
    const auto scenario = Container().Create<BlackJackMagicNumberRewardsScenario>();
    AddScenario(Scenarios::PreRewardsScenario, scenario);
    AddScenario(Scenarios::PostRewardsScenario, scenario);
    AddButton(PanelName::MagicNumberEventPanel, TemplateHandle("magicnumber/MagicNumberButton"));
}

void MagicNumberGameContentEntity::BuildPrize() {
    Container().Get<MagicNumberRewardClaimService>().Build(LocalWarmupEntity().RewardData());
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
