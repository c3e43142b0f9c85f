#pragma once

#include "presentation/toggles/MuteButton.hpp"

namespace Presentation {

class ToggleSoundsButtonMonoComponent final : public MuteButton {
    bool IsMuted() const override { return Sounds().SoundsIsMute(); }
    void Mute(bool isMute) override { Sounds().MuteSounds(isMute); }
    BOOST_DESCRIBE_CLASS(ToggleSoundsButtonMonoComponent, (MuteButton), (), (), ())
};

}
