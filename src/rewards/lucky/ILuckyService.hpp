#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/tasks/Task.hpp"

#include <string>
#include <vector>

namespace Features::EventBar {
struct CardEventProbabilitiesData;
}

namespace Rewards {

enum class LuckyTransactionType : std::int32_t { Add, Subtract };
BOOST_DESCRIBE_ENUM(LuckyTransactionType, Add, Subtract)

// A hidden counter of the player's good luck. While it is above zero, the odds are better.
class ILuckyService {
public:
    virtual ~ILuckyService() = default;
    // The places stand in the table "Balance.Lucky", each with its count. A claim takes effect once, however
    // often the game asks for it.
    virtual engine::Task<> HandleLucky(std::string luckyPlace, LuckyTransactionType transactionType,
                                       int multiplier, std::string claim = {}) = 0;
    virtual engine::Task<> HandleInAppLucky(std::string productId, std::string claim) = 0;
    // How likely event cards are for this player.
    virtual const std::vector<Features::EventBar::CardEventProbabilitiesData>&
    CardsEventsProbabilities() const = 0;
    // Chooses them anew, by his luck of now.
    virtual void SetupCardsProbabilities() = 0;
    // Each new day brings back what did not fit before.
    virtual engine::Task<> IncreaseLuckyFromBag() = 0;
    virtual bool HasLucky() const = 0;
    virtual bool CanSubtractLucky() const = 0;
    virtual void SetCanSubtractLucky(bool canSubtract) = 0;
    virtual std::int64_t GetCountLucky() const = 0;
};

class ILuckyBag {
public:
    virtual ~ILuckyBag() = default;
    virtual void AddToBag(int count) = 0;
    virtual void RemoveFromBag(int count) = 0;
    virtual int CountLucky() const = 0;
};

}
