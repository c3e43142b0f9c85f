#pragma once

#include "rewards/reveal/RewardsPanelPresenter.hpp"

#include <gtest/gtest.h>

// After the tap that closes a window: it stays until its rewards cover it, or the table would flash up.
inline void ExpectTakenOver(engine::FrameLoop& loop, Ui::IPanelService& panels, Global::PanelName window) {
    const auto& rewards =
        panels.GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    ASSERT_TRUE(loop.RunUntil(
        [&] {
            EXPECT_TRUE(rewards.CoversScreen() || panels.IsOpen(window)) << "the table shows";
            return rewards.CoversScreen() || testing::Test::HasFailure();
        },
        5));
    loop.Run(0.1);
    EXPECT_FALSE(panels.IsOpen(window));
    EXPECT_TRUE(rewards.CoversScreen());
}
