/*
 * Declares the service that plays sounds and music and keeps the player's mute choice. It is both
 * reader and writer of the global save, so the flags in _saveData are at once what the getters
 * report and what is saved. The sources belong to an object made in Initialize and are only
 * referred to here.
 */
#pragma once

#include "engine/scene/World.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/sound/AudioSource.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

#include <array>
#include <map>

namespace Presentation {

class SoundsService final : public engine::Object,
                            public ISoundsService,
                            public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                            public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    engine::Task<> Initialize() override;
    void PlayAudio(SoundsGroupName soundsGroupName, AudioClipName audioClipName,
                   SoundType soundType) override;
    engine::Task<> MuteSounds(bool isMute) override;
    engine::Task<> MuteMusic(bool isMute) override;
    bool SoundsIsMute() const override { return _saveData.SoundsIsMute; }
    bool MusicIsMute() const override { return _saveData.MusicIsMute; }

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;

private:
    void PlaySound(const engine::SoundHandle& clip, float volume, bool varies);
    // None when all of them play what is louder.
    engine::AudioSource* SourceFor(float volume);
    void VaryPitch(engine::AudioSource& source);
    void PlayMusic(const engine::SoundHandle& clip, float volume, AudioClipName name);
    void ApplyMute();

    engine::Inject<ISoundsStorage> _soundsStorage;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
    engine::Inject<engine::World> _world;
    // Null until Initialize. Their number is the limit of sounds heard at once; a thirteenth has
    // to displace one that is no louder, or is dropped.
    std::array<engine::Ref<engine::AudioSource>, 12> _audioSources;
    // Null until Initialize, which PlayAudio takes as the sign that it can't play yet.
    engine::Ref<engine::AudioSource> _ambientAudioSource;
    // The key is the sound's address, so clips that share a sound share its count; a new key
    // starts at 0.
    std::map<std::string, int> _variations; // how many of a sound have been heard
    SaveSystem::SoundsSaveData _saveData;
    bool _isSaved = false; // whether the player's object has them
};

}
