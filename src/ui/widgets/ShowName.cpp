#include "ui/widgets/ShowName.hpp"

#include "foundation/text/PlayerNameConverter.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

namespace {

bool Fits(const Text& text) {
    const float smallest = text.MinimumSize() > 0 ? text.MinimumSize() / text.FontSize() : 1;
    return text.PreferredSize().x * std::min(smallest, 1.0f) <= text.GetRect().Rectangle().width;
}

}

void ShowName(Text& text, std::string_view name, int mostSymbols) {
    do
        text.SetText(Foundation::PlayerNameConverter::FormatName(name, mostSymbols));
    while (!Fits(text) && --mostSymbols > 0);
}

}
