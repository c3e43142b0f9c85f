/*
 * Asks about the player's state outside the hand: luck, and whether money, energy or event
 * currency reaches a threshold. HowMuchMarkovCondition works out the threshold and compares, while
 * its subclasses only supply the amount through Balance(). The threshold is computed anew on each
 * check, so it follows the current kingdom.
 */
#include "markov/conditions/PlayerConditions.hpp"

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "markov/engine/MarkovTypes.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Markov {

using engine::Inject;

namespace {

class HasLuckyConditionMarkovCondition final : public MarkovCondition {
    bool IsTrue() const override { return _luckyService->GetCountLucky() >= 1; }

    Inject<Rewards::ILuckyService> _luckyService;
};

// How a threshold follows the player's progress.
enum class AdditionalFormulaLogic {
    None,
    ChestHowMuchEnergy, // so many times the number of the kingdom
    ChestHowMuchMoney,  // this part of all prices of the kingdom
};
BOOST_DESCRIBE_ENUM(AdditionalFormulaLogic, None, ChestHowMuchEnergy, ChestHowMuchMoney)

struct HowMuchSettings {
    // Count is read only without a formula, Multiplier only for ChestHowMuchEnergy and Divider
    // only for ChestHowMuchMoney.
    double Count = 0;
    AdditionalFormulaLogic Formula = AdditionalFormulaLogic::None;
    double Multiplier = 1;
    double Divider = 1;
};
BOOST_DESCRIBE_STRUCT(HowMuchSettings, (), (Count, Formula, Multiplier, Divider))

class HowMuchMarkovCondition : public MarkovCondition {
public:
    using Settings = HowMuchSettings;

    explicit HowMuchMarkovCondition(Settings settings) : _settings(settings) {}

protected:
    // A balance equal to the threshold is enough: 15 energy meets a threshold of 15.
    bool IsTrue() const override { return Threshold() <= double(Balance()); }
    virtual std::int64_t Balance() const = 0;

private:
    double Threshold() const;

    const HowMuchSettings _settings;
    Inject<Features::Kingdom::IBiomeService> _biomeService;
    Inject<Features::Kingdom::IBiomeInformant> _biomeInformant;
};

// In kingdom 3 a Multiplier of 5 gives 15 by the energy formula. By the money formula, prices of
// 100, 200 and 300 with a Divider of 4 give 600 / 4 = 150.
double HowMuchMarkovCondition::Threshold() const {
    switch (_settings.Formula) {
    case AdditionalFormulaLogic::ChestHowMuchEnergy:
        return _settings.Multiplier * _biomeService->GetCurrentKingdomLevel();
    case AdditionalFormulaLogic::ChestHowMuchMoney: {
        // A double, so that many int prices can't overflow the sum and the division keeps its
        // fraction.
        double sum = 0;
        for (const auto& [building, prices] :
             _biomeInformant->GetAllBiomePrices(_biomeService->GetCurrentKingdomLevel()))
            for (const int price : prices)
                sum += price;
        return sum / _settings.Divider;
    }
    // None ends up here, as would a formula added to the enum without a case of its own.
    default:
        return _settings.Count;
    }
}

class HowMuchMoneyMarkovCondition final : public HowMuchMarkovCondition {
public:
    using HowMuchMarkovCondition::HowMuchMarkovCondition;

private:
    std::int64_t Balance() const override { return _wallet->Money.Balance; }

    Inject<Rewards::Wallet> _wallet;
};

class HowMuchEnergyMarkovCondition final : public HowMuchMarkovCondition {
public:
    using HowMuchMarkovCondition::HowMuchMarkovCondition;

private:
    std::int64_t Balance() const override { return _energyService->Energy(); }

    Inject<Features::BlackJack::IEnergyService> _energyService;
};

class HowMuchEventCurrencyMarkovCondition final : public HowMuchMarkovCondition {
public:
    using HowMuchMarkovCondition::HowMuchMarkovCondition;

private:
    std::int64_t Balance() const override {
        const Rewards::Account* account = _wallet->EventAccount();
        // No event account counts as an empty one, so a threshold of 0 is still met.
        return account ? account->Balance.Value() : 0;
    }

    Inject<Rewards::Wallet> _wallet;
};

}

void AddPlayerConditions() {
    MarkovTypes::AddConditions<HasLuckyConditionMarkovCondition, HowMuchMoneyMarkovCondition,
                               HowMuchEnergyMarkovCondition, HowMuchEventCurrencyMarkovCondition>();
}

}
