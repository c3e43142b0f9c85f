/*
 * Decides, by chances that grow with each miss, whether a hand gets a mini-game, event cards,
 * shields or energy, an added rare pair or the running event's magic number. The nodes keep their
 * miss counters between hands and write their answers into the shared BlackJackMarkovProcessData,
 * where later nodes and conditions find them. Those that choose a concrete outcome also replace
 * Result, so their order in the graph settles which one stands.
 */
#include "markov/blackjack/RareNodes.hpp"

#include "engine/scopes/Inject.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/magicnumber/IMagicNumberGameContentEntity.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/blackjack/IRarePairs.hpp"
#include "markov/blackjack/MarkovMeanValueCalculator.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/IShieldsService.hpp"

#include <algorithm>
#include <map>

namespace Markov {

using engine::Inject;
using Features::BlackJack::UniqueResultType;

namespace {

// Draws by chances that depend on the player's luck, and counts the misses since the graph was built.
class MeanChanceNode : public MarkovNode {
public:
    // Drops the miss count together with the cached factor, so the next Draw starts again at
    // attempt 1.
    void Initialize() override { _calculator = {}; }

protected:
    bool Draw(const MeanChances& chances) { return Draw(chances, _luckyService->HasLucky()); }
    bool Draw(const MeanChances& chances, bool isLucky) {
        // Has to precede the draw: it fits the curve to the current luck, while the count of
        // misses carries on when luck changes.
        _calculator.UpdateScalingFactor(chances, isLucky);
        return _calculator.CanUseAction();
    }
    int ActionCounter() const { return _calculator.ActionCounter(); }

    Inject<BlackJackMarkovProcessData> _data;

private:
    MarkovMeanValueCalculator _calculator;
    Inject<Rewards::ILuckyService> _luckyService;
};

class CalculateHasMiniGameNode final : public MeanChanceNode {
public:
    using Settings = MeanChances;

    explicit CalculateHasMiniGameNode(Settings chances) : _chances(chances) {}
    // An owed mini-game skips Draw altogether, so it neither counts as an attempt nor resets the
    // misses.
    void Execute() override { _data->HasMiniGame = _data->IsMiniGameOwed || Draw(_chances); }

private:
    const MeanChances _chances;
};

class CalculateHasEventsCardsNode final : public MeanChanceNode {
public:
    using Settings = MeanChances;

    explicit CalculateHasEventsCardsNode(Settings chances) : _chances(chances) {}
    void Execute() override { _data->HasEventsCards = Draw(_chances); }

private:
    const MeanChances _chances;
};

struct ShieldOrEnergySettings {
    UniqueResultType UniqueResult = UniqueResultType::Nines; // Nines give energy, Tens shields
    MeanChanceConfiguration Lucky;                           // for tens: while the player has shields
    MeanChanceConfiguration NoLucky;
};
BOOST_DESCRIBE_STRUCT(ShieldOrEnergySettings, (), (UniqueResult, Lucky, NoLucky))

class CalculateHasShieldOrEnergyNode final : public MeanChanceNode {
public:
    using Settings = ShieldOrEnergySettings;

    explicit CalculateHasShieldOrEnergyNode(Settings settings) : _settings(settings) {}
    void Execute() override;

private:
    const ShieldOrEnergySettings _settings;
    Inject<Rewards::IShieldsService> _shieldsService;
};

// For Tens, owning shields takes the place of luck: any shield selects the Lucky chances, none the
// NoLucky ones. Any other UniqueResult goes by the lucky service and sets the energy flag.
void CalculateHasShieldOrEnergyNode::Execute() {
    const MeanChances chances{_settings.Lucky, _settings.NoLucky};
    // Read before drawing, because a hit sets the counter back to 0 and the log would lose it.
    const int countBefore = ActionCounter();
    const bool isTens = _settings.UniqueResult == UniqueResultType::Tens;
    bool& hasCards = isTens ? _data->HasShieldsCards : _data->HasEnergyCards;
    hasCards = isTens ? Draw(chances, _shieldsService->Shields().Value() > 0) : Draw(chances);
    // On a miss Result keeps what it held before this node.
    if (hasCards)
        _data->Result = _settings.UniqueResult;
    Log::Balance::Debug("{0} CARDS TYPE | SHIELDS: {1} | ENERGY: {2} | COUNT DROP CARDS BEFORE {3}",
                        engine::NameOf(_settings.UniqueResult), _data->HasShieldsCards, _data->HasEnergyCards,
                        countBefore);
}

// The pairs that features have added, one after the other; the first that comes is it.
class CalculateRarePairsNode final : public MarkovNode {
public:
    void Initialize() override { _calculators.clear(); }
    void Execute() override;

private:
    // One count per result, so a pair keeps its misses when the list changes order or leaves it
    // out for a while.
    std::map<UniqueResultType, MarkovMeanValueCalculator> _calculators;
    Inject<BlackJackMarkovProcessData> _data;
    Inject<IRarePairs> _pairs;
    Inject<Rewards::ILuckyService> _luckyService;
};

// Gives the pairs their turns in list order. When the first one hits, the second isn't tried, and
// its count stays, say, at 4 instead of going to 5.
void CalculateRarePairsNode::Execute() {
    if (!_pairs.Find())
        return;
    for (const RarePair& pair : _pairs->GetRarePairs()) {
        MarkovMeanValueCalculator& calculator = _calculators[pair.Result];
        calculator.UpdateScalingFactor(pair.Chances, _luckyService->HasLucky());
        if (calculator.CanUseAction()) {
            // Only set here, not cleared, so it has to be false already for a miss to show.
            _data->HasRarePair = true;
            _data->Result = pair.Result;
            return;
        }
    }
}

struct ChanceMagicNumber {
    int MagicNumber = 0;
    MeanChanceConfiguration Lucky;
    MeanChanceConfiguration NoLucky;
};
BOOST_DESCRIBE_STRUCT(ChanceMagicNumber, (), (MagicNumber, Lucky, NoLucky))

struct MagicNumberSettings {
    std::vector<ChanceMagicNumber> ChancesMagicNumbers;
};
BOOST_DESCRIBE_STRUCT(MagicNumberSettings, (), (ChancesMagicNumbers))

// Lets the total that the running event looks for come more often than the other totals do.
class CalculateNumberOfMagicNumbersNode final : public MeanChanceNode {
public:
    using Settings = MagicNumberSettings;

    explicit CalculateNumberOfMagicNumbersNode(Settings settings)
        : _chancesMagicNumbers(std::move(settings.ChancesMagicNumbers)) {}
    void Execute() override;

private:
    const std::vector<ChanceMagicNumber> _chancesMagicNumbers;
    Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _globalEvents;
};

// May run only while the magic number event does, as its entity is used at once;
// HasMagicNumberMarkovCondition asks for just that.
void CalculateNumberOfMagicNumbersNode::Execute() {
    Log::Balance::Debug("EXECUTE MAGIC NUMBER NODE");
    const int magicNumber =
        _globalEvents->GetEntity<Features::MagicNumber::IMagicNumberGameContentEntity>()->MagicNumber();
    const auto chance = std::ranges::find(_chancesMagicNumbers, magicNumber, &ChanceMagicNumber::MagicNumber);
    if (chance == _chancesMagicNumbers.end())
        throw std::out_of_range("the magic number " + std::to_string(magicNumber) + " has no chances");
    // All numbers share this node's one counter, so misses carry over when the event moves on to
    // another number.
    _data->IsDropMagicNumber = Draw({chance->Lucky, chance->NoLucky});
    if (!_data->IsDropMagicNumber)
        return;
    // The number itself serves as the enum's value, so Result becomes the total that the event
    // looks for.
    _data->Result = UniqueResultType(magicNumber);
    Log::Balance::Debug("DROP MAGIC NUMBER {0}", engine::NameOf(_data->Result));
}

}

void AddRareNodes() {
    MarkovTypes::AddNodes<CalculateHasMiniGameNode, CalculateHasEventsCardsNode,
                          CalculateHasShieldOrEnergyNode, CalculateRarePairsNode,
                          CalculateNumberOfMagicNumbersNode>();
}

}
