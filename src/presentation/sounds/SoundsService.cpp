#include "presentation/sounds/SoundsService.hpp"

#include "engine/tasks/Pace.hpp"

namespace Presentation {

using namespace engine;

Task<> SoundsService::Initialize() {
    SceneObject& root = _world->Create("SoundsService", _world->Root());
    for (Ref<AudioSource>& source : _audioSources)
        source = root.AddComponent<AudioSource>();
    _ambientAudioSource = root.AddComponent<AudioSource>();
    _ambientAudioSource->SetLooping(true);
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
    if (!clip || !_ambientAudioSource)
        return;
    switch (soundType) {
    case SoundType::Music:
        return PlayMusic(clip, volume, audioClipName);
    case SoundType::Sound:
        return PlaySound(clip, volume);
    }
    throw std::out_of_range("soundType");
}

void SoundsService::PlaySound(const SoundHandle& clip, float volume) {
    const auto free = std::ranges::find_if(_audioSources, [](const auto& one) { return !one->IsPlaying(); });
    AudioSource& source = free == _audioSources.end() ? *_audioSources.front() : **free;
    source.SetSound(clip);
    source.SetVolume(volume);
    source.Play();
}

void SoundsService::PlayMusic(const SoundHandle& clip, float volume, AudioClipName name) {
    AudioSource& source = *_ambientAudioSource;
    if (source.GetSound() == clip)
        return;
    const double reached = source.Position();
    source.Stop();
    source.SetSound(clip);
    source.SetVolume(volume);
    source.Play();
    // The table's music doesn't begin anew after each visit elsewhere.
    if (name == AudioClipName::MainGamePlayAmbient && reached < clip->Duration())
        source.SetPosition(reached);
}

Task<> SoundsService::MuteSounds(bool isMute) {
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
    _saveData = _isSaved ? *data->SoundsSaveData : SaveSystem::SoundsSaveData();
    ApplyMute();
}

void SoundsService::WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) {
    saveData.SoundsSaveData = _saveData;
    _isSaved = true;
}

}
