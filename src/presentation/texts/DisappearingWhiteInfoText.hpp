#pragma once

#include "presentation/texts/DisappearingText.hpp"

namespace Presentation {

// Tells the player something in passing.
class DisappearingWhiteInfoText final : public DisappearingText {
private:
    void PlayAnimation() override;

    engine::Ref<engine::RectTransform> _shakeTextRoot, _moveRectTransform;

    BOOST_DESCRIBE_CLASS(DisappearingWhiteInfoText, (DisappearingText), (), (),
                         (_shakeTextRoot, _moveRectTransform))
};

}
