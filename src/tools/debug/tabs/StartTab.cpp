#include "tools/debug/tabs/StartTab.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "tools/logsharing/LogUploader.hpp"

namespace Tools {

using namespace engine;

DebugSection StartTab::Restarts() {
    return {.Title = "Begin again",
            .Actions = {
                {"Restart", [this](const DebugValues&) { return Restart(); }},
                {"New player", [this](const DebugValues&) { return _progressReset->Run(); }},
                {"New device", [this](const DebugValues&) { return ResetAll(); }},
            }};
}

Task<> StartTab::Restart() {
    _gameRestart->Restart();
    return {};
}

Task<> StartTab::ResetAll() {
    DebugLog::Normal("Clear cache at " + DataFolder().string());
    for (const auto& entry : std::filesystem::directory_iterator(DataFolder()))
        if (entry.is_directory()) {
            DebugLog::Normal("Delete " + entry.path().string());
            std::filesystem::remove_all(entry.path());
        }
    return _progressReset->Run();
}

DebugSection StartTab::Balance() {
    return {
        .Title = "Balance from the next start on",
        .Inputs = {{.Label = "Version", .Value = _globalBalanceService->BalanceVersion()}},
        .Actions = {{.Label = "Save",
                     .Run = [this](const DebugValues& values) { return ChooseBalance(ToCount(values[0])); },
                     .Panel = DebugPanelAfter::Stays}}};
}

Task<> StartTab::ChooseBalance(int version) {
    _globalBalanceService->ChangeBalanceVersion(version);
    return _playerSaveLoadService->Save();
}

DebugSection StartTab::Tutorials() {
    return {.Title = "Until the next start",
            .Actions = {{.Label = "Tutorials",
                         .Run =
                             [this](const DebugValues&) {
                                 if (_tutorialService->IsActiveTutorial())
                                     _tutorialService->DeActivate();
                                 else
                                     _tutorialService->Activate();
                                 return Task<>();
                             },
                         .Panel = DebugPanelAfter::Stays,
                         .IsOn = [this] { return _tutorialService->IsActiveTutorial(); }}}};
}

DebugSection StartTab::Log() {
    return {.Title = "For the testers' channel",
            .Actions = {{.Label = "Send the log",
                         .Run = [this](const DebugValues&) { return SendLog(); },
                         .Panel = DebugPanelAfter::Stays}}};
}

Task<> StartTab::SendLog() {
    const auto uploader = Make<LogUploader>();
    co_await Foundation::Tolerate<Log::Network>("The log was not sent:", uploader->PostFile(_log->Save()));
}

}
