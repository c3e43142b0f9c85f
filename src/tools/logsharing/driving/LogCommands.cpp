/*
 * Registers three console commands that post to the testers' channel, each finished before it
 * returns. A command makes its own LogUploader, starts an upload and hands the task to Await,
 * which keeps the frame loop turning until the task is done. The reply to the driver is an empty
 * string in every case.
 */
#include "tools/logsharing/driving/LogCommands.hpp"

#include "engine/storage/Preferences.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "tools/logsharing/LogUploader.hpp"
#include "tools/logsharing/SharedLog.hpp"

#include <thread>

namespace Tools {

using namespace engine;

namespace {

// The answers come in real time, while the game stands still.
void Await(const Task<>& upload) {
    // The task moves on only while frames run, so the loop drives them itself; the short sleep
    // keeps it from taking a whole core.
    while (!upload.IsFinished()) {
        FrameLoop::Current().RunFrame(0);
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
    }
    // Asked for only after the loop, once the task has finished.
    upload.Result();
}

}

void AddLogCommands(Driving::Driver& driver,
                    std::function<Scope&()>) { // NOLINT(performance-unnecessary-value-param): as all commands
    // The SharedLog is made here, at registration, and lives in the command, so it gathers lines
    // from now on and not from the first "sharelog".
    driver.Add("sharelog [TOKEN]: sends the log to the testers' channel; the token is kept on this device",
               [log = Make<SharedLog>()](Driving::Driver::Words words) {
                   // Stored before the uploader is made; without a word the token kept earlier
                   // stays as it is.
                   if (!words.empty())
                       Preferences::Set(LogSharingConfig::TokenPreference, words[0]);
                   const auto uploader = Make<LogUploader>();
                   Await(uploader->PostFile(log->Save()));
                   return std::string();
               });
    driver.Add("shareline TEXT: sends a single line of the log", [](Driving::Driver::Words words) {
        const auto uploader = Make<LogUploader>();
        // With no text nothing is sent, and the command still answers as usual.
        if (!words.empty())
            Await(uploader->PostFile(SharedLog::Save(Driving::Joined(words))));
        return std::string();
    });
    driver.Add("say TEXT: writes to the testers' channel", [](Driving::Driver::Words words) {
        const auto uploader = Make<LogUploader>();
        Await(uploader->PostMessage(Driving::Joined(words)));
        return std::string();
    });
}

}
