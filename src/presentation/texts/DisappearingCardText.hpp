#pragma once

#include "presentation/texts/DisappearingText.hpp"

namespace Presentation {

// Beside a card: it grows steadily, however fast the game plays.
class DisappearingCardText final : public DisappearingText {
private:
    void PlayAnimation() override;

    BOOST_DESCRIBE_CLASS(DisappearingCardText, (DisappearingText), (), (), ())
};

}
