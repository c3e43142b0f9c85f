#include "engine/random/Random.hpp"

#include <gtest/gtest.h>

#include <csignal>

namespace {

// Lets each test draw the same chance on every machine, whatever ran before it.
class SameChance final : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override { engine::Random::Shared().Seed(1); }
};

[[maybe_unused]] const bool isListening = [] {
    std::signal(SIGPIPE, SIG_IGN); // a line that ends in the middle of a request ends no other test
    setenv("TZ", "UTC", true);     // nor does it matter where the machine stands
    testing::UnitTest::GetInstance()->listeners().Append(new SameChance);
    return true;
}();

}
