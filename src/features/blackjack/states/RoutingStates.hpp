/*
 * Declares small states that keep nothing but injected services, so each entry judges the
 * situation afresh. Two loops share one pattern: a resolver asks whether scenarios can be played,
 * and a partner state applies them and returns to it. Both partners of a loop must inject the
 * service under the same key; otherwise the resolver would go on finding scenarios that its
 * partner doesn't play.
 */
#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/raids/IBotsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::BlackJack {

// The steps between hands: they play what other features have queued and choose how the next hand begins.

// Everything that is queued plays before the first hand. Others enter this state to play what they add later.
class BlackJackResolveScenarioState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PreRewardsScenario};
    // Asked only when no scenario can be played.
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

class PreBlackJackCustomRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PreRewardsScenario};
};

// Returns to the resolver after the giveout, since the rewards may have been joined by new
// scenarios or further giveouts.
class BlackJackGiveoutRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

// Reached only when scenarios and giveouts are used up, so an attack doesn't cut in between them.
class BlackJackBotsNewsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Raids::IBotsService> _botsService;
};

// A guided hand as long as there is something to teach, else an ordinary one. The bet is not taught while
// hands are drawn without taps.
class BlackJackResolveGameLoopState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    // True until the stage is completed, so an interrupted lesson is offered again on the next
    // entry.
    bool IsToBeTaught(Presentation::StageId stageId);

    // Unlocked before the choice is made, because guided hands need the player's taps as much as
    // ordinary ones.
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    // Holds back the lessons on auto roll and the bet until their cards are opened; the first two
    // lessons don't depend on it.
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _contentOpener;
    engine::Inject<IAutoRollService> _autoRollService;
};

// The last stop before an ordinary hand: it lets a simulation leave for another mode, then chooses
// between drawing automatically and waiting for taps.
class BlackJackSimulationBeforeClickState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    // Has to be asked before a next state is entered, since a true answer means that the table is
    // being left.
    engine::Inject<SimulatedDetours> _detours;
    engine::Inject<IAutoRollService> _autoRollService;
};

// Comes before the scenarios that follow a hand, and always passes on to their resolver.
class BlackJackReloadState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<ScoreCounter> _scoreCounter;
};

// The resolver of the loop after a hand, entered once from the reload and again after each round
// of scenarios.
class BlackJackPostReloadState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario};
};

class PostBlackJackCustomRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario};
};

// The end of a hand: whether the energy is enough for another one.
class BlackJackFinalStateResolver final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    // Compared with the deck's multiplier: less than that, but at least 1, calls for a cheaper
    // deck and not for the end of the energy.
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
};

// Gives the input back before the energy check, which leads into the next round.
class BlackJackEnableInputState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackInputToUIService> _inputService;
};

}
