#include "engine/ui/LastTap.hpp"

#include <gtest/gtest.h>

using namespace engine;

TEST(LastTap, IsFollowedOnceThatIsPossibleUnlessItWasReplacedOrForgotten) {
    constexpr double never = 10;
    struct Case {
        double IsPossible, IsReplaced; // after so many seconds
        bool IsFollowed;
    };
    for (const auto& [isPossible, isReplaced, isFollowed] :
         {Case{0, never, true}, Case{2, never, true}, Case{2, 1, false}, Case{4, never, false}}) {
        FrameLoop loop;
        const Task<bool> tap = LastTap::Current().Wait([&] { return loop.Time() >= isPossible; });
        EXPECT_EQ(tap.IsFinished(), isPossible == 0);
        loop.Run(isReplaced < never ? isReplaced : never / 2);
        LastTap::Current().Replace();
        loop.Run(never / 2);
        ASSERT_TRUE(tap.IsFinished());
        EXPECT_EQ(tap.Result(), isFollowed) << isPossible;
    }
}
