#include "features/excavation/rules/ExcavationRuntimeService.hpp"
#include "features/excavation/rules/FigureSpawner.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace Features::Excavation;
using Boot::GlobalState;
using engine::Config;
using testing::IsEmpty;

namespace {

class ExcavationTests : public WholeGame {
protected:
    ExcavationTests() { Play("tutorial off"); }
    ExcavationRuntimeService& Dig() { return Get<ExcavationRuntimeService>(); }
    // Opens cell after cell until one brings a stone.
    ExcavationFind OpenUntilFind() {
        const GridPosition size = Dig().CurrentStage().GridSize;
        for (int x = 0; x < size.x; ++x)
            for (int y = 0; y < size.y; ++y)
                if (const ExcavationFind find = Dig().Open({x, y}); find.Figure)
                    return find;
        return {};
    }
};

TEST_F(ExcavationTests, HidesAllStonesOfEachStageApart) {
    const Config<ExcavationConfig> config;
    for (const StageData& stage : config->Stages)
        for (int time = 0; time < 50; ++time) {
            Grid grid;
            for (int x = 0; x < stage.GridSize.x; ++x) {
                auto& column = grid.Cells.emplace_back();
                for (int y = 0; y < stage.GridSize.y; ++y)
                    column.push_back({{x, y}});
            }
            std::vector<GridPosition> sizes;
            int covered = 0, occupied = 0;
            for (const std::string& kind : stage.Figures) {
                sizes.push_back(config->Figures.at(kind).Size);
                covered += sizes.back().x * sizes.back().y;
            }
            ASSERT_EQ(FigureSpawner::Spawn(grid, sizes).size(), sizes.size());
            for (const auto& column : grid.Cells)
                occupied += int(std::ranges::count(column, true, &Cell::IsOccupied));
            EXPECT_EQ(occupied, covered);
        }
    Grid small{{{{{0, 0}}}}};
    EXPECT_EQ(FigureSpawner::Spawn(small, {{2, 1}, {1, 1}}).size(), 1) << "what has no room is left out";
}

TEST_F(ExcavationTests, PaysEachStageOnceWhateverMomentItIsKilledAt) {
    GoToTheTable();
    std::int64_t coins = Coins();
    for (int moment = 0; moment < 8; ++moment) {
        Dig().Prepare();
        const int stage = Dig().CurrentStageIndex();
        const std::int64_t reward = Dig().CurrentStage().Rewards.front()->Value();
        while (Dig().CurrentStageIndex() == stage)
            ASSERT_TRUE(OpenUntilFind().Figure);
        Run(0.01 + 0.04 * moment);
        Game->Restart(true);
        GoToTheTable();
        Dig().Prepare();
        if (Dig().CurrentStageIndex() == stage) { // its last taps were not saved
            while (Dig().CurrentStageIndex() == stage)
                ASSERT_TRUE(OpenUntilFind().Figure);
            Run(1);
            Game->Restart(false);
            GoToTheTable();
        }
        ASSERT_TRUE(RunUntilPaid());
        Run(2);
        EXPECT_EQ(Coins(), coins += reward) << "killed at moment " << moment;
    }
}

TEST_F(ExcavationTests, GoesOnWithEachStageThatCanBeEnded) {
    GoToTheTable();
    Dig().Prepare();
    ASSERT_TRUE(OpenUntilFind().Figure);
    const auto claimed = [this] {
        return std::ranges::count_if(Dig().Figures(),
                                     [](const auto& each) { return each.FigureData.IsClaimed; });
    };
    Run(1);
    Game->Restart(false);
    GoToTheTable();
    Dig().Prepare();
    EXPECT_EQ(claimed(), 1);

    ExcavationStorageData stored;
    Dig().WriteSave(stored);
    const auto restore = [&](auto change) {
        ExcavationStorageData changed = stored;
        change(changed.ExcavationSaveData);
        Dig().ReadSave(&changed);
        Dig().Prepare();
        return Dig().CurrentStageIndex();
    };
    EXPECT_EQ(restore([](auto& data) {
                  for (auto& figure : data.FigureData)
                      figure.FigureData.IsClaimed = true;
              }),
              1);
    EXPECT_EQ(restore([](auto& data) { data.FigureData.pop_back(); }), 0);
    EXPECT_EQ(claimed(), 0) << "a new ground";
    EXPECT_EQ(restore([](auto& data) { data.CurrentStageIndex = 99; }), 0);
    EXPECT_EQ(restore([](auto& data) { data.CurrentStageIndex = -1; }), 0);
    Dig().ReadSave(nullptr);
    Dig().Prepare();
    EXPECT_EQ(Dig().Figures().size(), 5);
}

TEST_F(ExcavationTests, LeadsFromStageToStageAndHome) {
    GoToTheTable();
    const std::int64_t coins = Coins();
    Play("mode Excavation");
    ASSERT_TRUE(RunTo(GlobalState::LoadExcavationState));
    Run(2);
    for (int x = 1; x <= 4 && Dig().CurrentStageIndex() == 0; ++x)
        for (int y = 1; y <= 4 && Dig().CurrentStageIndex() == 0; ++y)
            Play("tap Cell" + std::to_string(x) + std::to_string(y));
    EXPECT_EQ(Dig().CurrentStageIndex(), 1);
    EXPECT_ANY_THROW(Play("tap HomeButton")) << "not while the rewards are shown";
    ASSERT_TRUE(RunUntilPaid());
    Run(4);
    EXPECT_EQ(Coins(), coins + 5000);
    Play("tap Cell54"); // of the next ground
    Play("tap HomeButton");
    GoToTheTable();
    EXPECT_TRUE(Dig().Grid().Cells.at(4).at(3).IsOpen);
    Play("mode Excavation");
    ASSERT_TRUE(RunTo(GlobalState::LoadExcavationState));
    Run(2);
    EXPECT_ANY_THROW(Play("tap Cell54")) << "it is open";
    Play("tap Cell11");
    EXPECT_THAT(Log.Errors, IsEmpty());
}

}
