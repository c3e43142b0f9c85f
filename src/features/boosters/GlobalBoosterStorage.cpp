#include "features/boosters/GlobalBoosterStorage.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::Boosters {

using Foundation::CurrentTime;
using Rewards::BoosterReward;

engine::Task<> GlobalBoosterStorage::Add(const BoosterReward& reward, const std::string& id) {
    const engine::DateTime now = CurrentTime::Now();
    _data.Starts[reward.BoosterType] = now;
    _data.BoostersData[reward.BoosterType] = now + reward.Time;
    _data.BoosterTypeNames[reward.BoosterType] = reward.BoosterTypeName;
    return SaveWith(id);
}

engine::Task<> GlobalBoosterStorage::AddTimeTo(BoosterType boosterType, engine::TimeSpan time,
                                               const std::string& id) {
    _data.BoostersData[boosterType] += time;
    return SaveWith(id);
}

engine::Task<> GlobalBoosterStorage::SaveWith(const std::string& id) {
    constexpr std::size_t remembered = 50; // only what was given last can be asked for again
    if (!id.empty())
        _data.GivenIds.push_back(id);
    if (_data.GivenIds.size() > remembered)
        _data.GivenIds.erase(_data.GivenIds.begin());
    return _boosterSaveLoadService->Save();
}

bool GlobalBoosterStorage::WasGiven(const std::string& id) const {
    return std::ranges::find(_data.GivenIds, id) != _data.GivenIds.end();
}

void GlobalBoosterStorage::Remove(BoosterType boosterType) {
    _data.BoostersData.erase(boosterType);
    _data.Starts.erase(boosterType);
    _data.BoosterTypeNames.erase(boosterType);
    _boosterSaveLoadService->Save();
}

// One that begins later than now was given while the clock was wrong: it has all its time from here on.
void GlobalBoosterStorage::SetRight(engine::DateTime now) {
    for (auto& [type, start] : _data.Starts)
        if (start > now) {
            _data.BoostersData[type] += now - start;
            start = now;
            _boosterSaveLoadService->Save();
        }
}

std::vector<BoosterReward> GlobalBoosterStorage::Load() {
    std::vector<BoosterReward> running;
    const engine::DateTime now = CurrentTime::Now();
    SetRight(now);
    for (const auto& [type, end] : std::map(_data.BoostersData)) {
        if (end <= now) {
            Remove(type);
            continue;
        }
        BoosterReward& rest = running.emplace_back();
        rest.BoosterType = type;
        rest.Time = engine::DateTime(end) - now;
        rest.BoosterTypeName = _data.BoosterTypeNames[type];
    }
    return running;
}

}
