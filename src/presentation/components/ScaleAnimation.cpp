#include "presentation/components/ScaleAnimation.hpp"

#include "engine/animation/Motions.hpp"

namespace Presentation {

using namespace engine;

void ScaleAnimation::OnStarted() { ScaleTo(GetTransform(), _scale, _duration).SetLoops(-1, Loop::Yoyo); }

}
