#pragma once

#include "presentation/toggles/MuteButton.hpp"

namespace Presentation {

class ToggleMusicButtonMonoComponent final : public MuteButton {
    bool IsMuted() const override { return Sounds().MusicIsMute(); }
    void Mute(bool isMute) override { Sounds().MuteMusic(isMute); }
    BOOST_DESCRIBE_CLASS(ToggleMusicButtonMonoComponent, (MuteButton), (), (), ())
};

}
