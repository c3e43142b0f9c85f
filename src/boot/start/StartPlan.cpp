#include "boot/start/StartPlan.hpp"

#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;

void StartPlan::AddSave(TypeKey service, FindSave find) {
    if (std::ranges::find(_saves, service, &std::pair<TypeKey, FindSave>::first) == _saves.end())
        _saves.emplace_back(service, std::move(find));
}

void StartPlan::RegisterOwners() {
    for (const auto& registerOwner : _owners)
        _registrations += registerOwner(*_container);
}

Task<> StartPlan::LoadSaves() {
    std::vector<Task<>> loads;
    for (const auto& [key, find] : _saves)
        loads.push_back(find(*_container).InitializeAndLoad());
    return WhenAll(std::move(loads));
}

Task<> StartPlan::Run(StartMoment moment, CancellationToken token) {
    const bool isTogether = moment == StartMoment::Visuals || moment == StartMoment::TableScenarios;
    std::vector<Task<>> sideBySide;
    for (const Step& step : _steps[moment])
        if (isTogether)
            sideBySide.push_back(step(*_container, token));
        else
            co_await step(*_container, token);
    co_await WhenAll(std::move(sideBySide));
}

}
