#include "features/plinko/rules/PlinkoLadder.hpp"
#include "features/plinko/rules/PlinkoTables.hpp"

#include <gmock/gmock.h>

using namespace Features::Plinko;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Pair;

namespace {

// Prizes for 10, 20, 30 ... tickets.
PlinkoSaveData Stage(int prizes) {
    std::vector<PlinkoProgressRewardData> all;
    for (int prize = 1; prize <= prizes; ++prize)
        all.push_back({prize * 10, std::make_shared<Rewards::EnergyReward>(prize)});
    PlinkoSaveData record;
    PlinkoLadder::Begin(record, std::move(all));
    return record;
}

std::vector<int> SlotsOf(const PlinkoSaveData& record) {
    std::vector<int> slots;
    for (const int prize : PlinkoLadder::Shown(record))
        slots.push_back(record.ProgressRewards[std::size_t(prize)].IndexInBar);
    return slots;
}

TEST(PlinkoLadder, HangsUpTheFirstPrizesWithAGapBeforeTheLast) {
    EXPECT_THAT(SlotsOf(Stage(8)), ElementsAre(0, 1, 3));
    EXPECT_THAT(SlotsOf(Stage(3)), ElementsAre(0, 2));
    EXPECT_THAT(SlotsOf(Stage(2)), ElementsAre(1));
    EXPECT_THAT(SlotsOf(Stage(1)), IsEmpty());
    EXPECT_EQ(Stage(8).ProgressRewards.back().IndexInBar, PlinkoLadder::LastSlot);
}

TEST(PlinkoLadder, HangsUpWhatFollowsThePrizesThatWereWonWhenTheStageHasGotLonger) {
    for (const int won : {0, 2, 3}) {
        PlinkoSaveData record = Stage(3);
        record.AmountTickets = won * 10;
        PlinkoLadder::Claim(record);
        auto prizes = Stage(8).ProgressRewards;
        std::ranges::copy(record.ProgressRewards, prizes.begin());
        PlinkoLadder::Begin(record, std::move(prizes));
        EXPECT_THAT(PlinkoLadder::Shown(record), ElementsAre(won, won + 1, won + 2));
        EXPECT_THAT(SlotsOf(record), ElementsAre(0, 1, 3));
        EXPECT_EQ(record.ProgressRewards.back().IndexInBar, PlinkoLadder::LastSlot);
    }
}

TEST(PlinkoLadder, FillsTheBarTowardsTheNextPrize) {
    PlinkoSaveData record = Stage(8);
    record.AmountTickets = 5;
    const auto passes = PlinkoLadder::Claim(record);
    ASSERT_EQ(passes.size(), 1);
    EXPECT_FALSE(passes[0].Claim);
    EXPECT_FLOAT_EQ(passes[0].Bar, 0.115f);
    EXPECT_THAT(record.BagRewards, IsEmpty());
}

TEST(PlinkoLadder, ClaimsEveryReachedPrizeAndMovesThemAwayTogether) {
    PlinkoSaveData record = Stage(8);
    record.AmountTickets = 25;
    const auto passes = PlinkoLadder::Claim(record);
    ASSERT_EQ(passes.size(), 3);
    EXPECT_EQ(passes[0].Claim, 0);
    EXPECT_FALSE(passes[0].IsShift);
    EXPECT_EQ(passes[1].Claim, 1);
    EXPECT_THAT(passes[1].Leaving, ElementsAre(0, 1));
    EXPECT_THAT(passes[1].Slots, ElementsAre(Pair(2, 1)));
    EXPECT_FLOAT_EQ(passes[2].Bar, std::lerp(0.23f, 0.4f, 0.5f));
    EXPECT_EQ(record.BagRewards.size(), 2);
}

TEST(PlinkoLadder, BringsANewPrizeWhenAllThatHungThereAreClaimed) {
    PlinkoSaveData record = Stage(8);
    record.AmountTickets = 45;
    const auto passes = PlinkoLadder::Claim(record);
    ASSERT_EQ(passes.size(), 5);
    EXPECT_EQ(passes[2].Coming, 3);
    EXPECT_THAT(passes[3].Leaving, ElementsAre(3));
    EXPECT_EQ(passes[3].Coming, 4);
    EXPECT_THAT(PlinkoLadder::Shown(record), ElementsAre(4));
    EXPECT_THAT(SlotsOf(record), ElementsAre(testing::AnyOf(2, 3)));
    EXPECT_THAT(PlinkoLadder::Claim(record), testing::SizeIs(1)) << "nothing is won twice";
}

TEST(PlinkoLadder, WinsAWholeStageWithOneBall) {
    PlinkoSaveData record = Stage(5);
    record.AmountTickets = 500;
    const auto passes = PlinkoLadder::Claim(record);
    ASSERT_EQ(passes.size(), 5);
    EXPECT_EQ(passes[4].Claim, 4);
    EXPECT_FLOAT_EQ(passes[4].Bar, 1);
    EXPECT_FALSE(passes[3].IsShift) << "the last ones stay beside the end";
    EXPECT_EQ(record.BagRewards.size(), 5);
    EXPECT_TRUE(PlinkoLadder::IsComplete(record));
    EXPECT_THAT(PlinkoLadder::Claim(record), IsEmpty());
}

// Whatever a ball brings and wherever the game is left, the prizes come once, in their order.
TEST(PlinkoLadder, GivesEachPrizeOnceWhateverTheBallsBring) {
    for (const int tickets : {3, 7, 10, 14, 25, 33, 60}) {
        PlinkoSaveData record = Stage(8);
        while (!PlinkoLadder::IsComplete(record)) {
            record.AmountTickets += tickets;
            for (const auto& pass : PlinkoLadder::Claim(record))
                for (const auto& [prize, slot] : pass.Slots)
                    ASSERT_THAT(slot, testing::AllOf(testing::Ge(0), testing::Lt(PlinkoLadder::LastSlot)));
            const int next = PlinkoLadder::CountCompleted(record);
            ASSERT_EQ(next, std::min(8, record.AmountTickets / 10));
            ASSERT_EQ(record.BagRewards.size(), next);
            ASSERT_THAT(PlinkoLadder::Shown(record), testing::Not(IsEmpty()));
        }
        for (std::size_t prize = 0; prize < 8; ++prize)
            EXPECT_EQ(record.BagRewards[prize]->Value(), prize + 1);
    }
}

TEST(PlinkoMultipliers, FollowTheBalls) {
    const PlinkoMultipliersContainer steps({{0, 1}, {10, 2}, {50, 5}});
    EXPECT_EQ(steps.StepUp(0, 60), 1);
    EXPECT_EQ(steps.StepUp(1, 60), 2);
    EXPECT_EQ(steps.StepUp(2, 60), 0);
    EXPECT_EQ(steps.StepUp(1, 20), 0);
    EXPECT_EQ(steps.Fit(2, 3), 0);
    EXPECT_EQ(steps.Fit(0, 0), 0);
    EXPECT_EQ(steps.Fit(2, 12), 2) << "it can still be paid";
    EXPECT_EQ(steps.HighestFor(60), 2);
    EXPECT_EQ(steps.HighestFor(9), 0);
}

}
