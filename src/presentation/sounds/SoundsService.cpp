/*
 * Plays short sounds on a fixed set of reused sources and music on one looping source. PlayAudio
 * asks the storage for the clip and its volume, then hands them to PlaySound or PlayMusic. The
 * mute flags live in _saveData: ReadSave fills it, the mute methods change it, and ApplyMute
 * carries it to the sources. Initialize makes the sources, so nothing is heard before it; ReadSave
 * belongs before it, or the defaults count as unsaved and are saved.
 */
#include "presentation/sounds/SoundsService.hpp"

#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <cmath>

namespace Presentation {

using namespace engine;

Task<> SoundsService::Initialize() {
    SceneObject& root = _world->Create("SoundsService", _world->Root());
    for (Ref<AudioSource>& source : _audioSources)
        source = root.AddComponent<AudioSource>();
    _ambientAudioSource = root.AddComponent<AudioSource>();
    _ambientAudioSource->SetLooping(true);
    // The flags may have been read before there were sources to mute, so they are applied again.
    ApplyMute();
    if (!_isSaved)
        co_await _playerSaveLoadService->Save();
}

void SoundsService::PlayAudio(SoundsGroupName soundsGroupName, AudioClipName audioClipName,
                              SoundType soundType) {
    if (Pace::Current().IsInstant())
        return;
    const SoundHandle clip = _soundsStorage->Get(soundsGroupName, audioClipName);
    const float volume = _soundsStorage->GetAudioVolume(soundsGroupName, audioClipName);
    // The looping source is made last in Initialize; while it is missing, the others can't be
    // relied on either, and PlaySound uses them unchecked.
    if (!clip || !_ambientAudioSource)
        return;
    switch (soundType) {
    case SoundType::Music:
        return PlayMusic(clip, volume, audioClipName);
    case SoundType::Sound:
        return PlaySound(clip, volume, _soundsStorage->Varies(soundsGroupName, audioClipName));
    }
    throw std::out_of_range("soundType");
}

void SoundsService::PlaySound(const SoundHandle& clip, float volume, bool varies) {
    // Two of a kind at once are only louder.
    constexpr double atOnce = 0.05;
    // Position tells the age of a sound: one begun 0.03 s ago swallows its twin, one begun 0.06 s
    // ago doesn't.
    const auto hasJustBegun = [&clip](const Ref<AudioSource>& source) {
        return source->IsPlaying() && source->GetSound() == clip && source->Position() < atOnce;
    };
    AudioSource* source = SourceFor(volume);
    if (!source || std::ranges::any_of(_audioSources, hasJustBegun))
        return;
    source->SetSound(clip);
    source->SetVolume(volume);
    // The source may still have the pitch of a varied sound it played before.
    source->SetPitch(1);
    if (varies)
        VaryPitch(*source);
    source->Play();
}

AudioSource* SoundsService::SourceFor(float volume) {
    const auto free = std::ranges::find_if(_audioSources, [](const auto& one) { return !one->IsPlaying(); });
    if (free != _audioSources.end())
        return free->Get();
    // The softer a sound, the less it matters; of those alike the one that has been heard longest ends.
    const auto least = std::ranges::min_element(
        _audioSources, {}, [](const auto& one) { return std::pair(one->Volume(), -one->Position()); });
    return (*least)->Volume() <= volume ? least->Get() : nullptr;
}

// Multiples of this share never fall on the same place again, and neighbours lie far apart.
void SoundsService::VaryPitch(AudioSource& source) {
    constexpr double share = 0.7549, semitones = 2;
    // The first count is 1: 0.7549 - 0.5 is 0.2549, times 2 / 12 gives 0.0425 octaves, a pitch of
    // about 1.03. The pitch stays within one semitone up or down.
    const int count = ++_variations[source.GetSound()->Address()];
    source.SetPitch(float(std::exp2((std::fmod(count * share, 1) - 0.5) * semitones / 12)));
}

void SoundsService::PlayMusic(const SoundHandle& clip, float volume, AudioClipName name) {
    constexpr double fadeSeconds = 0.3;
    AudioSource& source = *_ambientAudioSource;
    // Asking for the piece that is already set changes nothing, not even its volume.
    if (source.GetSound() == clip)
        return;
    // Read before the new sound is set, since it is the place reached in the piece that now ends.
    // If that was 40 s, a table piece of 90 s goes on at 40 s; one of 30 s gets no position from
    // here.
    const double reached = source.Position();
    source.SetSound(clip, fadeSeconds);
    source.SetVolume(volume);
    // The table's music doesn't begin anew after each visit elsewhere.
    if (name == AudioClipName::MainGamePlayAmbient && reached < clip->Duration())
        source.SetPosition(reached);
    source.Play(fadeSeconds);
}

Task<> SoundsService::MuteSounds(bool isMute) {
    // The flag changes before the save, so that WriteSave hands on the new choice.
    _saveData.SoundsIsMute = isMute;
    ApplyMute();
    return _playerSaveLoadService->Save();
}

Task<> SoundsService::MuteMusic(bool isMute) {
    _saveData.MusicIsMute = isMute;
    ApplyMute();
    return _playerSaveLoadService->Save();
}

void SoundsService::ApplyMute() {
    for (const Ref<AudioSource>& source : _audioSources)
        if (source)
            source->SetMuted(SoundsIsMute());
    if (_ambientAudioSource)
        _ambientAudioSource->SetMuted(MusicIsMute());
}

void SoundsService::ReadSave(const SaveSystem::PlayerGlobalSaveData* data) {
    _isSaved = data && data->SoundsSaveData;
    // Without saved data the flags fall back to their defaults, and _isSaved stays false until
    // WriteSave.
    _saveData = _isSaved ? *data->SoundsSaveData : SaveSystem::SoundsSaveData();
    ApplyMute();
}

void SoundsService::WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) {
    saveData.SoundsSaveData = _saveData;
    _isSaved = true;
}

}
