/*
 * Answers the yes-or-no questions that a Markov graph asks while a hand is being decided. Some
 * conditions read the shared BlackJackMarkovProcessData, so the nodes that write its flags and
 * Result must have run before them. Others ask the global events service which event runs, or the
 * shields service whether the player's stock is full. AddHandConditions hands them all to
 * MarkovTypes.
 */
#include "markov/blackjack/HandConditions.hpp"

#include "engine/scopes/Inject.hpp"
#include "features/competitions/ITournamentGameContentEntity.hpp"
#include "features/eventbar/IEventBarGameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/magicnumber/IMagicNumberGameContentEntity.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/wallet/IShieldsService.hpp"

namespace Markov {

using engine::Inject;
using Features::GlobalEvents::IGlobalEventsGameContentService;

namespace {

// The flag is a member pointer fixed at compile time, so each subclass below is a type of its own
// that needs no settings and no code.
template <bool BlackJackMarkovProcessData::* Flag>
class HandFlagCondition : public MarkovCondition {
    bool IsTrue() const override { return (*_data).*Flag; }

    Inject<BlackJackMarkovProcessData> _data;
};
class HasMiniGameMarkovCondition final : public HandFlagCondition<&BlackJackMarkovProcessData::HasMiniGame> {
};
class HasShieldsCardsCondition final
    : public HandFlagCondition<&BlackJackMarkovProcessData::HasShieldsCards> {};
class HasRarePairCondition final : public HandFlagCondition<&BlackJackMarkovProcessData::HasRarePair> {};
class HasEnergiesCardsCondition final
    : public HandFlagCondition<&BlackJackMarkovProcessData::HasEnergyCards> {};

struct ChooseMiniGameSettings {
    Features::BlackJack::UniqueResultType ResultCombination{};
};
BOOST_DESCRIBE_STRUCT(ChooseMiniGameSettings, (), (ResultCombination))

class ChooseMiniGameCondition final : public MarkovCondition {
public:
    using Settings = ChooseMiniGameSettings;

    explicit ChooseMiniGameCondition(Settings settings) : _resultCombination(settings.ResultCombination) {}

private:
    // True for one exact outcome: set to Kings, it holds after CalculateMiniGame drew Kings, and
    // not after its fallback, Sixteen.
    bool IsTrue() const override { return _data->Result == _resultCombination; }

    const Features::BlackJack::UniqueResultType _resultCombination;
    Inject<BlackJackMarkovProcessData> _data;
};

template <class GameContentEntity>
class IsRunningCondition : public MarkovCondition {
protected:
    bool IsTrue() const override {
        // The service is looked up first, so GetEntity is called only when there is one; without
        // it no event counts as running.
        return _globalEvents.Find() && _globalEvents->GetEntity<GameContentEntity>();
    }

private:
    Inject<IGlobalEventsGameContentService> _globalEvents;
};
class HasEventMarkovCondition final
    : public IsRunningCondition<Features::EventBar::IEventBarGameContentEntity> {};
class HasMagicNumberMarkovCondition final
    : public IsRunningCondition<Features::MagicNumber::IMagicNumberGameContentEntity> {};
class HasTournamentMarkovCondition final
    : public IsRunningCondition<Features::Competitions::ITournamentGameContentEntity> {};

// Neither true nor false while no Event Bar runs.
class CanDropEventsCardsMarkovCondition final
    : public IsRunningCondition<Features::EventBar::IEventBarGameContentEntity> {
public:
    // Overrides Condition() itself, because merely negating IsTrue() would let a missing event
    // pass as "no cards". With a bar running, no event cards and IsPositiveCondition false, this
    // yields true; without a bar it yields false for either sign.
    bool Condition() const override { return IsTrue() && _data->HasEventsCards == IsPositiveCondition; }

private:
    Inject<BlackJackMarkovProcessData> _data;
};

class HasMaxShieldsCondition final : public MarkovCondition {
    bool IsTrue() const override {
        // At least, not exactly: 4 shields with a maximum of 3 still count as full.
        return _shieldsService->Shields().Value() >= _shieldsService->MaxShield();
    }

    Inject<Rewards::IShieldsService> _shieldsService;
};

}

void AddHandConditions() {
    MarkovTypes::AddConditions<
        HasMiniGameMarkovCondition, HasShieldsCardsCondition, HasEnergiesCardsCondition, HasRarePairCondition,
        ChooseMiniGameCondition, HasEventMarkovCondition, CanDropEventsCardsMarkovCondition,
        HasMagicNumberMarkovCondition, HasTournamentMarkovCondition, HasMaxShieldsCondition>();
}

}
