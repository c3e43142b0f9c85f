/*
 * Keeps the list of drawables for the renderer: the constructor appends, the destructor removes,
 * and those drawn by a canvas never enter.
 */
#include "engine/drawing/Drawable.hpp"

namespace engine {

namespace {

std::vector<Drawable*>& List() {
    static std::vector<Drawable*> all;
    return all;
}

}

const std::vector<Drawable*>& Drawable::All() { return List(); }

Drawable::Drawable(DrawnBy drawnBy) {
    if (drawnBy == DrawnBy::Canvas)
        return;
    _place = List().size();
    List().push_back(this);
}

Drawable::~Drawable() {
    if (_place == NoPlace)
        return;
    // The last entry fills the gap and learns its new place, so removal needs no search.
    List()[_place] = List().back();
    List()[_place]->_place = _place;
    List().pop_back();
}

}
