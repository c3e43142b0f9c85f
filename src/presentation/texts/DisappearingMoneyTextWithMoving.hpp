#pragma once

#include "presentation/texts/DisappearingText.hpp"

namespace Presentation {

// An amount that waits at its place until it is sent on to where it counts.
class DisappearingMoneyTextWithMoving final : public DisappearingText {
public:
    // In the frame in which the text was shown.
    void MoveToTarget(const engine::RectTransform& target);

private:
    void PlayAnimation() override;

    engine::Sequence _pop;

    BOOST_DESCRIBE_CLASS(DisappearingMoneyTextWithMoving, (DisappearingText), (), (), ())
};

}
