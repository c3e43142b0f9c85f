#include "features/competitions/event/TournamentGameContentEntity.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Input.hpp"
#include "features/competitions/event/BiomeAttackIncreaseTournamentPointsState.hpp"
#include "features/competitions/event/GatesRobberyIncreaseTournamentPointsState.hpp"
#include "features/competitions/event/RoyalHuntIncreaseTournamentPointsState.hpp"
#include "features/competitions/event/TournamentCustomRewardsScenario.hpp"
#include "features/competitions/event/TournamentRewardsScenarioFactory.hpp"
#include "features/competitions/panel/TournamentVisualConfig.hpp"
#include "features/player/PlayerChangeHandler.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "rewards/items/RewardCounters.hpp"

namespace Features::Competitions {

using namespace engine;
using Boot::GlobalState;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

void TournamentGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<TournamentRuntimeDataService, ITournamentRuntimeDataService,
                   GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<TournamentTimeService>();
    container.Bind<TournamentGenerator>();
    container.Bind<TournamentService, ITournamentService>(
        LocalWarmupEntity().Type(), LocalWarmupEntity().DefinitionData().TournamentProgressType);
    container.Bind<PointsFlight>();
    container.Bind<Rewards::RewardCounters>(); // which find this run's button
}

Task<> TournamentGameContentEntity::ProcessInitializationLogic() {
    auto& tournament = Container().Get<TournamentService>();
    tournament.Construct(GenerateId(ContentData()));
    co_await tournament.Activate().Under(ContentAliveToken());
    StartClock();
    AddScenario(Scenarios::PreRewardsScenario, Container().Create<TournamentCustomRewardsScenario>());
    CountRaids();
    Keep(BlackJack::OnHandPaid(Container().Get<Progression::IQuestService>(),
                               Container().Get<Boot::IGameModesService>(),
                               [this](const BlackJack::HandPrize& prize) { PromisePoints(prize); }));
    Keep(Container().Get<Player::PlayerChangeHandler>().OnUpdateNickName.Subscribe([&tournament] {
        tournament.UpdatePlayerMember();
        tournament.Save();
    }));
    AddButton(PanelName::TournamentPanel,
              TournamentVisualConfig::Of(ContentData().Context)->OpenWindowButton);
    Container().Get<Tools::IGameSimulator>().SetupTournamentService(&tournament);
    if (Container().Get<TournamentRuntimeDataService>().TournamentData().NeedToShowWindowFirstTime)
        OpenWindowFirstTime();
}

void TournamentGameContentEntity::StartClock() {
    auto& tournament = Container().Get<TournamentService>();
    auto& time = Container().Get<TournamentTimeService>();
    Keep(time.OnProgressUpdated.Subscribe([&tournament] { tournament.SortMembers(); }));
    time.Initialize(Container().Get<TournamentRuntimeDataService>().TournamentData().EnterTournamentDate);
}

void TournamentGameContentEntity::CountRaids() {
    const auto add = [this]<class State>(GlobalState mode, int mostPoints) {
        if (mostPoints != 0)
            BringToEach(mode, [this](Boot::GameModeStateMachine& machine) {
                return machine.AddState(Container().Create<State>());
            });
    };
    const TournamentTypeSettings& type = LocalWarmupEntity().Type();
    add.operator()<BiomeAttackIncreaseTournamentPointsState>(GlobalState::LoadBiomeAttack,
                                                             type.MaxTournamentCurrencyForAttack);
    add.operator()<GatesRobberyIncreaseTournamentPointsState>(GlobalState::LoadGatesRobberyState,
                                                              type.MaxTournamentCurrencyForRobbery);
    add.operator()<RoyalHuntIncreaseTournamentPointsState>(GlobalState::LoadDuckHuntPartyState,
                                                           type.MaxTournamentCurrencyForDuck);
}

void TournamentGameContentEntity::PromisePoints(const BlackJack::HandPrize& prize) {
    const auto* raid = dynamic_cast<const Rewards::GameModeReward*>(prize.Additional.get());
    if (!raid)
        return;
    const TournamentTypeSettings& type = LocalWarmupEntity().Type();
    const std::map<Rewards::GameModeType, int> points{
        {Rewards::GameModeType::BiomeAttack, type.MaxTournamentCurrencyForAttack},
        {Rewards::GameModeType::GatesRobbery, type.MaxTournamentCurrencyForRobbery},
        {Rewards::GameModeType::DuckHunt, type.MaxTournamentCurrencyForDuck}};
    if (const auto ofRaid = points.find(raid->Mode); ofRaid != points.end())
        Container().Get<TournamentService>().PromiseScore(int(ofRaid->second * prize.Bet));
}

// Nobody wants a window under the finger that reaches for the deck or changes the bet.
Task<> TournamentGameContentEntity::WaitUntilPlayerRests(CancellationToken token) {
    constexpr double restSeconds = 2.5;
    auto& table = Container().Get<BlackJack::IBlackJackEventButtons>();
    const auto& input = Container().Get<Input>();
    do {
        co_await table.WaitUntilQuiet(token);
        co_await Seconds(restSeconds, token);
    } while (!table.IsQuiet() || input.SecondsAtRest() < restSeconds);
}

// A new player gets to know the table and raids first.
Task<> TournamentGameContentEntity::OpenWindowFirstTime() {
    const CancellationToken token = ContentAliveToken();
    auto& tutorial = Container().Get<Presentation::ITutorialService>();
    co_await Until(
        [&tutorial] { return tutorial.GetTutorialStage(Presentation::StageId::BiomeAttack).IsCompleted; },
        token);
    co_await WaitUntilPlayerRests(token);
    const auto open = [this, token] {
        if (token.IsCancelled() ||
            !Container().Get<TournamentRuntimeDataService>().TournamentData().NeedToShowWindowFirstTime)
            return Task<>();
        return Container().Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(
            PanelName::TournamentPanel);
    };
    co_await Container().Get<GlobalEvents::IGlobalEventsRewardsService>().ApplyGiveoutLogic(open);
}

// The run doesn't wait for the player: he is paid when he comes to the table.
Task<> TournamentGameContentEntity::ProcessDeactivationLogic() {
    Container().Get<Tools::IGameSimulator>().SetupTournamentService(nullptr);
    ShowRewardsForTournament();
    return {};
}

Task<> TournamentGameContentEntity::ShowRewardsForTournament() {
    return Container().Get<TournamentRewardsScenarioFactory>().PlaySoon();
}

}
