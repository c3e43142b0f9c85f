#include "markov/blackjack/EventCardsNode.hpp"

#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/eventbar/CardEventProbabilitiesData.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/blackjack/BorderMeanCalculator.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/lucky/ILuckyService.hpp"

#include <algorithm>

namespace Markov {

using engine::Inject;
using Features::EventBar::CardEventProbabilitiesData;

namespace {

struct EventsCardChanceData {
    int CountCards = 0;
    float Chance = 0; // percent
};
BOOST_DESCRIBE_STRUCT(EventsCardChanceData, (), (CountCards, Chance))

struct EventsCardsChancesConfiguration {
    std::vector<EventsCardChanceData> EventsCardChanceDatas;
    // The points that event cards may promise for the energy staked.
    MeanBorderData Border;
};
BOOST_DESCRIBE_STRUCT(EventsCardsChancesConfiguration, (), (EventsCardChanceDatas, Border))

class CalculateCountEventsCardsNode final : public MarkovNode {
public:
    using Settings = EventsCardsChancesConfiguration;

    explicit CalculateCountEventsCardsNode(Settings settings) : _settings(std::move(settings)) {}
    void Execute() override;

private:
    std::int64_t PointsOf(int countCards) const;

    const EventsCardsChancesConfiguration _settings;
    Inject<BlackJackMarkovProcessData> _data;
    Inject<BorderMeanCalculator> _borderMeanCalculator;
    Inject<Features::BlackJack::IDeckLevelsService> _deckLevelsService;
    Inject<Rewards::ILuckyService> _luckyService;
};

void CalculateCountEventsCardsNode::Execute() {
    _data->CountEventCards = 0;
    if (_data->Result == Features::BlackJack::UniqueResultType::TwentyOne)
        return;
    Log::Balance::Debug("{0}", engine::NameOf(_data->Result));
    const auto drawn = Foundation::RandomExtensions::PercentRoll(_settings.EventsCardChanceDatas);
    if (!drawn || drawn->CountCards == 0)
        return;
    const double points = _data->EventBarCap + double(PointsOf(drawn->CountCards));
    if (!_borderMeanCalculator->TryPlayNode(points, _settings.Border)) {
        Log::Balance::Debug("COUNT EVENTS CARDS 0");
        return;
    }
    _data->EventBarCap = points;
    _data->CountEventCards = drawn->CountCards;
}

std::int64_t CalculateCountEventsCardsNode::PointsOf(int countCards) const {
    const auto& rows = _luckyService->CardsEventsProbabilities();
    const auto row = std::ranges::find(rows, countCards, &CardEventProbabilitiesData::Result);
    if (row == rows.end())
        throw std::out_of_range("EventBarTable.Balance has no row for " + std::to_string(countCards) +
                                " cards");
    return _deckLevelsService->GetMultipliedValue(row->Reward);
}

}

void AddEventCardsNode() { MarkovTypes::AddNodes<CalculateCountEventsCardsNode>(); }

}
