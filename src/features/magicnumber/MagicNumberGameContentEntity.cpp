#include "features/magicnumber/MagicNumberGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/magicnumber/BlackJackMagicNumberRewardsScenario.hpp"
#include "features/magicnumber/MagicNumberButtonAnimationMonoComponent.hpp"
#include "features/magicnumber/MagicNumberEventPanel.hpp"
#include "features/magicnumber/MagicNumberFlight.hpp"
#include "foundation/math/MathExtensions.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::MagicNumber {

using namespace engine;
using Boot::GameModeStateMachine;
using Boot::IGameModesService;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

Task<bool> MagicNumberWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    const auto* rewards = _globalBalanceService->Get<MagicNumberRewardContainer>();
    const auto* allRules = _globalBalanceService->Get<MagicNumberRulesContainer>();
    const auto* coefficients = _globalBalanceService->Get<MagicNumberMaxPointNetworkContainer>();
    if (!rewards || !allRules || !coefficients)
        co_return false;
    _rewardData = rewards->Get(DefinitionData().BundleRewardType);
    const auto* rules = allRules->Get(DefinitionData().RulesType, DefinitionData().Number);
    const auto* kingdom = coefficients->Get(_biomeService->GetCurrentKingdomLevel());
    if (_rewardData.empty() || !rules || !kingdom)
        co_return false;
    const float points = kingdom->CoefficientMaxPoints * float(rules->MaxPoints);
    _maxPoints = int(Foundation::MathExtensions::RoundToEven(points));
    co_return true;
}

Task<bool> MagicNumberWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::MagicNumberEventPanel, "templates/magicnumber/MagicNumberEventPanel");
    _run->Keep(_run->Container().Get<Presentation::ISoundsStorage>().Add(
        {Presentation::SoundsGroupName::MagicNumber,
         Config<Presentation::GroupSoundsConfig>("sounds/groups/MagicNumber")}));
    co_return true;
}

void MagicNumberGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<MagicNumberNakamaSaveLoadService>();
    container.Bind<MagicNumberSaveLoadService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<MagicNumberDataService>();
    container.Bind<MagicNumberRewardClaimService>();
}

Task<> MagicNumberGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<MagicNumberNakamaSaveLoadService, MagicNumberSaveLoadService>();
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
