#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"
#include "presentation/sounds/GroupSoundsConfig.hpp"

namespace Presentation {

// Knows the sounds of all features that are in the game at the moment.
class ISoundsStorage {
public:
    virtual ~ISoundsStorage() = default;
    virtual engine::Task<> InitializeAndWarmup(engine::CancellationToken token) = 0;
    // None, with a log line, for a group or a clip that isn't there.
    virtual engine::SoundHandle Get(SoundsGroupName soundsGroupName, AudioClipName audioClipName) = 0;
    virtual float GetAudioVolume(SoundsGroupName soundsGroupName, AudioClipName audioClipName) = 0;
    virtual bool Varies(SoundsGroupName soundsGroupName, AudioClipName audioClipName) = 0;
    // They can be heard until the value goes.
    [[nodiscard]] virtual engine::Subscription Add(const SoundAddressableGroup& group) = 0;
};

}
