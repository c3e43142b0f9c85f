#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/ui/Pointer.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Ui {

// Lets its object be heard when a finger touches it.
class PlaySoundOnPressUI final : public engine::Component, public engine::IPointerDownHandler {
public:
    void OnPointerDown(const engine::PointerEvent&) override {
        if (auto* sounds = _soundsService.Find())
            sounds->PlayAudio(_soundsGroupName, _audioClipName, Presentation::SoundType::Sound);
    }

private:
    Presentation::SoundsGroupName _soundsGroupName = Presentation::SoundsGroupName::MainGameplay;
    Presentation::AudioClipName _audioClipName = Presentation::AudioClipName::MainGamePlayClickCommon;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlaySoundOnPressUI, (), (), (), (_soundsGroupName, _audioClipName))
};

}
