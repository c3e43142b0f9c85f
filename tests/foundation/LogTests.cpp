/*
 * Checks what reaches the log, at which level and in which words, by capturing the output instead
 * of printing it. The first test pins the line format of the levels, the second how a failing task
 * is turned into a log line, and the third how configured minimum levels silence a channel. The
 * capture sorts its lines into plain ones, warnings and errors, and a fatal message counts as an
 * error.
 */
#include "engine/config/Config.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "logging/Log.hpp"
#include "logging/LoggingConfig.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using testing::ElementsAre;

TEST(Log, WritesALineOnTheChannelOfItsLevel) {
    const LogCapture log;
    // A text without arguments is not treated as a format string, so its braces stay as they are.
    Log::Network::Info("{braces}");
    Log::Network::Warn("Money {} of {}", 5, "seven");
    Log::Network::Error("Save", std::runtime_error("cut"));
    Log::Network::Fatal(std::runtime_error("broken"));
    EXPECT_THAT(log.Lines, ElementsAre("[Info] [Network] {braces}"));
    EXPECT_THAT(log.Warnings, ElementsAre("[Warn] [Network] Money 5 of seven"));
    // Fatal is given no text here, and the empty place leaves two spaces before the exception's
    // type.
    EXPECT_THAT(log.Errors, ElementsAre("[Error] [Network] Save runtime_error: cut",
                                        "[Fatal] [Network]  runtime_error: broken"));
}

TEST(Tolerate, LogsAFailureAndLetsACancellationPass) {
    const LogCapture log;
    const auto fail = [](std::exception_ptr error) -> engine::Task<> {
        std::rethrow_exception(error);
        // Never reached, but it makes the lambda a coroutine, so the exception ends up in the task
        // and is not thrown at the caller.
        co_return;
    };
    const auto tolerated = [&](const auto& error) {
        // The parameter is generic so that the exception pointer keeps the concrete type. That
        // type decides between a logged failure and a cancellation that passes through.
        return Foundation::Tolerate<Log::Network>("No news", fail(std::make_exception_ptr(error)));
    };
    EXPECT_FALSE(tolerated(std::runtime_error("cut")).HasFailed());
    EXPECT_THAT(log.Errors, ElementsAre("[Error] [Network] No news cut"));
    EXPECT_TRUE(tolerated(engine::Cancelled()).IsCancelled());
}

TEST(Log, KeepsSilentBelowItsCategorysLevel) {
    const LogCapture log;
    // Deck is listed twice and the first entry wins, or Info would be shown. The lower-case
    // "gameplay" does not match the Gameplay channel, which therefore goes on logging even at
    // Verbose.
    engine::Config<Logging::LoggingConfig>::Replace({{{"Deck", Logging::LogLevel::Warn},
                                                      {"Deck", Logging::LogLevel::Verbose},
                                                      {"gameplay", Logging::LogLevel::None},
                                                      {"Bots", Logging::LogLevel::None}}});
    // Comes after Replace, so that the levels are taken from the entries above.
    Logging::LoggerFactory::UpdateMinLogLevels();
    Log::Deck::Info("hidden");
    Log::Deck::Warn("shown");
    Log::Bots::Error("hidden");
    Log::Gameplay::Verbose("shown");
    EXPECT_THAT(log.Warnings, ElementsAre("[Warn] [Deck] shown"));
    EXPECT_THAT(log.Lines, ElementsAre("[Verbose] [Gameplay] shown"));
    EXPECT_THAT(log.Errors, ElementsAre());
    engine::ConfigFile::Clear();
}
