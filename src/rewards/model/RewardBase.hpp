#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "rewards/kinds/GameModeType.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <memory>
#include <vector>

namespace Rewards {

struct RewardBase;
// A reward may stand in several lists at once. Whoever scales or merges one that a table, a configuration or
// another feature handed out changes a Copy of it.
using SharedReward = std::shared_ptr<RewardBase>;
using RewardsList = std::vector<SharedReward>;

// What a feature gives the player: plain data, made, put into lists, applied once and dropped.
struct RewardBase {
    virtual ~RewardBase() = default;
    // Rewards with the same text are of one kind, whatever their class.
    virtual std::string_view BreedReward() const { return Class().Name; }
    // How much it gives; 0 for what has no amount.
    virtual std::int64_t Value() const { return 0; }
    // Its exact class, with name and fields.
    virtual const engine::Type& Class() const = 0;
    virtual SharedReward Copy() const = 0;
};

RewardsList CopyOf(const RewardsList& rewards);

}

// A reward in a file or a message is its fields beside its BreedReward:
//     {"BreedReward": "MoneyReward", "MoneyRewardAmount": 500}
template <>
struct engine::JsonForm<Rewards::SharedReward> {
    static void Write(const Rewards::SharedReward& reward, Json& json);
    static void Read(Rewards::SharedReward& reward, const Json& json);
};

namespace Rewards {

// Writes for each class what only that class can know.
template <class Self, class Base = RewardBase>
struct RewardClass : Base {
    using Base::Base;
    const engine::Type& Class() const override { return engine::TypeOf<Self>(); }
    SharedReward Copy() const override { return std::make_shared<Self>(static_cast<const Self&>(*this)); }
};

template <class Self, class Amount = std::int64_t>
struct CountedReward : RewardClass<Self> {
    CountedReward() = default;
    explicit CountedReward(Amount count) : Count(count) {}
    std::int64_t Value() const override { return Count; }

    Amount Count = 0;
};

struct MoneyReward : RewardClass<MoneyReward> {
    MoneyReward() = default;
    explicit MoneyReward(std::int64_t amount) : MoneyRewardAmount(amount) {}
    std::string_view BreedReward() const override { return "MoneyReward"; }
    std::int64_t Value() const override { return MoneyRewardAmount; }

    std::int64_t MoneyRewardAmount = 0;
};
BOOST_DESCRIBE_STRUCT(MoneyReward, (), (MoneyRewardAmount))

// The coins of a blackjack hand.
struct BlackJackReward final : RewardClass<BlackJackReward, MoneyReward> {
    using RewardClass::RewardClass;
};
BOOST_DESCRIBE_STRUCT(BlackJackReward, (MoneyReward), ())

struct DuckHuntMoneyReward final : RewardClass<DuckHuntMoneyReward, MoneyReward> {
    using RewardClass::RewardClass;
    std::string DuckHuntIcon; // a sprite's address
    float AdditionalScale = 1;
};
BOOST_DESCRIBE_STRUCT(DuckHuntMoneyReward, (MoneyReward), (DuckHuntIcon, AdditionalScale))

struct EnergyReward final : CountedReward<EnergyReward> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(EnergyReward, (), (Count))

struct ShieldsReward final : CountedReward<ShieldsReward> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(ShieldsReward, (), (Count))

// What only an event takes. Once that is over it becomes coins: as many as were paid for, or else by the
// table's rate. Only swords that were won wait for the next event.
template <class Self>
struct CurrencyReward : CountedReward<Self> {
    using CountedReward<Self>::CountedReward;
    CurrencyReward(std::int64_t count, std::int64_t coins) : CountedReward<Self>(count), PaidCoins(coins) {}

    std::int64_t PaidCoins = 0;
};

// The currency of the event that runs now.
struct EventReward final : CurrencyReward<EventReward> {
    using CurrencyReward::CurrencyReward;
};
BOOST_DESCRIBE_STRUCT(EventReward, (), (Count, PaidCoins))

struct FoldReward final : CurrencyReward<FoldReward> {
    using CurrencyReward::CurrencyReward;
};
BOOST_DESCRIBE_STRUCT(FoldReward, (), (Count, PaidCoins))

struct CrownReward final : CountedReward<CrownReward, std::int32_t> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(CrownReward, (), (Count))

struct HunterLeagueReward final : CountedReward<HunterLeagueReward> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(HunterLeagueReward, (), (Count))

struct AchievementMedalReward final : RewardClass<AchievementMedalReward> {
    std::int64_t Value() const override { return AchievementMedalRewardAmount; }
    std::int32_t AchievementMedalRewardAmount = 0;
};
BOOST_DESCRIBE_STRUCT(AchievementMedalReward, (), (AchievementMedalRewardAmount))

struct CardReward final : RewardClass<CardReward> {
    std::int32_t BookNumber = 0;
    std::int32_t SetIndex = 0;
    std::int32_t cardIndex = 0;
    std::int32_t CountStars = 0;
    bool IsNew = false;
};
BOOST_DESCRIBE_STRUCT(CardReward, (), (BookNumber, SetIndex, cardIndex, CountStars, IsNew))

struct ChestReward final : RewardClass<ChestReward> {
    SharedReward Copy() const override;
    MainRewardType ChestType = MainRewardType::None;
    int Kingdom = 0; // for which it was filled; 0 in older records
    RewardsList rewards;
};
BOOST_DESCRIBE_STRUCT(ChestReward, (), (ChestType, Kingdom, rewards))

struct BundleReward final : RewardClass<BundleReward> {
    SharedReward Copy() const override;
    RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(BundleReward, (), (Rewards))

struct GameModeReward final : RewardClass<GameModeReward> {
    GameModeType Mode = GameModeType::None;
};
BOOST_DESCRIBE_STRUCT(GameModeReward, (), (Mode))

struct BoosterReward final : RewardClass<BoosterReward> {
    engine::TimeSpan Time{};
    Features::Boosters::BoosterType BoosterType{};
    std::string BoosterId;
    std::string BoosterTypeName;
};
// Without Time, which the booster's row gives.
BOOST_DESCRIBE_STRUCT(BoosterReward, (), (BoosterType, BoosterId, BoosterTypeName))

struct EmptyReward final : RewardClass<EmptyReward> {};
BOOST_DESCRIBE_STRUCT(EmptyReward, (), ())

// The coins of a hand's value, with the number of coins that fly for it.
struct ScoreRewardBase {
    std::shared_ptr<MoneyReward> Reward;
    std::int32_t CoinsCountForEffect = 0;
};

struct RewardBaseExtensions {
    static std::int64_t Value(const SharedReward& reward) { return reward ? reward->Value() : 0; }
};

}
