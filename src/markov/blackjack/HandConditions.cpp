#include "markov/blackjack/HandConditions.hpp"

#include "engine/scopes/Inject.hpp"
#include "features/handevents/IHandEventsInformant.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/wallet/IShieldsService.hpp"

namespace Markov {

using engine::Inject;
using Features::HandEvents::IHandEventsInformant;

namespace {

template <bool BlackJackMarkovProcessData::* Flag>
class HandFlagCondition : public MarkovCondition {
    bool IsTrue() const override { return (*_data).*Flag; }

    Inject<BlackJackMarkovProcessData> _data;
};
class HasMiniGameMarkovCondition final : public HandFlagCondition<&BlackJackMarkovProcessData::HasMiniGame> {
};
class HasShieldsCardsCondition final
    : public HandFlagCondition<&BlackJackMarkovProcessData::HasShieldsCards> {};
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
    bool IsTrue() const override { return _data->Result == _resultCombination; }

    const Features::BlackJack::UniqueResultType _resultCombination;
    Inject<BlackJackMarkovProcessData> _data;
};

class HasEventMarkovCondition final : public MarkovCondition {
    bool IsTrue() const override { return _handEvents.Find() && _handEvents->HasEventBar(); }

    Inject<IHandEventsInformant> _handEvents;
};

// Neither true nor false while no Event Bar runs.
class CanDropEventsCardsMarkovCondition final : public MarkovCondition {
public:
    bool Condition() const override {
        return _handEvents.Find() && _handEvents->HasEventBar() && MarkovCondition::Condition();
    }

private:
    bool IsTrue() const override { return _data->HasEventsCards; }

    Inject<IHandEventsInformant> _handEvents;
    Inject<BlackJackMarkovProcessData> _data;
};

class HasMagicNumberMarkovCondition final : public MarkovCondition {
    bool IsTrue() const override { return _handEvents.Find() && _handEvents->MagicNumber(); }

    Inject<IHandEventsInformant> _handEvents;
};

class HasTournamentMarkovCondition final : public MarkovCondition {
    bool IsTrue() const override { return _handEvents.Find() && _handEvents->HasTournament(); }

    Inject<IHandEventsInformant> _handEvents;
};

class HasMaxShieldsCondition final : public MarkovCondition {
    bool IsTrue() const override {
        return _shieldsService->Shields().Value() >= _shieldsService->MaxShield();
    }

    Inject<Rewards::IShieldsService> _shieldsService;
};

}

void AddHandConditions() {
    MarkovTypes::AddConditions<HasMiniGameMarkovCondition, HasShieldsCardsCondition,
                               HasEnergiesCardsCondition, ChooseMiniGameCondition, HasEventMarkovCondition,
                               CanDropEventsCardsMarkovCondition, HasMagicNumberMarkovCondition,
                               HasTournamentMarkovCondition, HasMaxShieldsCondition>();
}

}
